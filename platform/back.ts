import {BackHandler, type NativeEventSubscription} from 'react-native'

import {backSteps, onLayers, type Navigation} from './backSteps'

/** Lets Android's back button close what lies on a screen first. */
export const followBack = (navigation: Navigation) => {
  let listening: NativeEventSubscription | undefined
  // Whoever listened last is asked first, and the navigator knows of screens only.
  onLayers(() => {
    listening?.remove()
    listening = BackHandler.addEventListener('hardwareBackPress', () => {
      const last = backSteps(navigation).at(-1)
      last?.close()
      return !!last
    })
  })
}
