import {getCameraPermissionsAsync, getMediaLibraryPermissionsAsync} from 'expo-image-picker'
import {Alert, Linking, Platform} from 'react-native'

type Ask = () => Promise<{status: string}>

/** The system asks only once: who said no then is shown the way to the settings. */
const check = async (ask: Ask, title: string, ios: string, android: string) => {
  const {status} = await ask().catch(() => ({status: 'granted'}))
  if (status !== 'denied') return true
  Alert.alert(
    title,
    Platform.OS === 'ios'
      ? `Go to Settings and tap "${ios}"`
      : `Open Settings, then tap Permissions and turn on ${android}`,
    [{text: 'Open Settings', onPress: () => void Linking.openSettings()}, {text: 'Not Now'}],
  )
  return false
}

export const checkPlatformPhotoLibraryPermission = () =>
  check(getMediaLibraryPermissionsAsync, 'Allow VESK to access your photos', 'Photos', 'Files and media')

export const checkPlatformCameraPermission = () =>
  check(getCameraPermissionsAsync, 'Allow VESK to access your camera', 'Camera', 'Camera')

/** The iPhone's picker needs no permission: this one only leaves a line for who looks for a fault. */
export const checkIOSPhotoLibraryPermission = async () => {
  if (Platform.OS === 'ios')
    await getMediaLibraryPermissionsAsync().then(({status}) => console.log('Photo library:', status), console.log)
  return true
}

/** The app's own page there. */
export const openSettings = () => void Linking.openSettings()
