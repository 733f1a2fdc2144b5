import Constants from 'expo-constants'
import * as SecureStore from 'expo-secure-store'
import {Platform} from 'react-native'

const options = {
  accessGroup: `group.${Constants.expoConfig?.ios?.bundleIdentifier}`,
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
}
const isShared = Platform.OS === 'ios'

/** What the app and its share extension, a process of its own, both see. Only iOS has such an extension. */
export const sharedArea = {
  get: async (key: string) => (isShared ? SecureStore.getItemAsync(key, options) : null),
  set: async (key: string, value: string) => {
    if (isShared) await SecureStore.setItemAsync(key, value, options)
  },
}
