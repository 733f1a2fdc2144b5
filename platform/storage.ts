import AsyncStorage from '@react-native-async-storage/async-storage'

/** Plain texts that outlive the app on the device. Secrets go to `secure`. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
}
