import * as Application from 'expo-application'
import * as Device from 'expo-device'
import {Platform} from 'react-native'

export const deviceModel = () => Device.modelName ?? ''

/** The same for as long as the app stays installed. */
export const deviceUniqueId = async () =>
  (Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? ''
