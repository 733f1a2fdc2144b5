import Constants from 'expo-constants'
import {Platform} from 'react-native'

/** How requests and actions name this device. */
export const appPlatform = Platform.OS === 'ios' ? 'ios' : 'android'
export const appVersion = Constants.expoConfig?.version ?? ''
export const userAgent = `VESK/${appVersion} (${appPlatform})`
