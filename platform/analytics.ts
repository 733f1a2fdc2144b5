import {getAnalytics, logEvent as log} from '@react-native-firebase/analytics'
import {getApps} from '@react-native-firebase/app'

// Without the service's files in the build there is no app, and asking for its analytics would throw.
const isOn = () => getApps().length > 0

export const logEvent = async (name: string, params: Record<string, unknown>) => {
  if (isOn()) await log(getAnalytics(), name, params)
}

export const logScreenView = async (route: string) => {
  if (isOn()) await log(getAnalytics(), 'screen_view', {screen_name: route, screen_class: route})
}
