import Constants from 'expo-constants'

/** The server knows phones only: a browser counts as an Android one, because "web" means the widget to it. */
export const appPlatform = 'android' as 'ios' | 'android'
export const appVersion = Constants.expoConfig?.version ?? ''
export const userAgent = navigator.userAgent
