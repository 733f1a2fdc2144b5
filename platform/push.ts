import {OneSignal} from 'react-native-onesignal'

import {config} from './config'

const isOn = !!config.oneSignalAppId

export const startPush = () => {
  if (isOn) OneSignal.initialize(config.oneSignalAppId)
}

/** Notifications go to the person who is signed in; nobody gets them after a sign-out. */
export const setPushUser = (id: string | undefined) => {
  if (!isOn) return
  if (!id) return OneSignal.logout()
  OneSignal.login(id)
  // Phones show none until their owner allows it; the system asks only once.
  void OneSignal.Notifications.requestPermission(false)
}

/** Hears the link of each notification that the user opens. */
export const onPushLink = (opened: (url: string) => void) => {
  if (!isOn) return () => {}
  const heard = ({notification: {launchURL}}: {notification: {launchURL?: string}}) => {
    if (launchURL) opened(launchURL)
  }
  OneSignal.Notifications.addEventListener('click', heard)
  return () => OneSignal.Notifications.removeEventListener('click', heard)
}
