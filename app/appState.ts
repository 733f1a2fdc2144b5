import type {AppStateStatus} from 'react-native'

import {sharedGroupPreferences, type SavedData} from '@/lib/sharedGroupPreferences'
import {appPlatform, appVersion} from '@/platform/device'
import {storage} from '@/platform/storage'
import {persistor, startListening, store} from '@/store'
import {setDeeplinkShareScreen} from '@/store/deeplinkShareScreen'
import {getSession} from '@/store/sessions'
import {takeSharedPictures} from './sharedPictures'
import {askForUnfinished} from './unfinished'

const leftAt = 'appExitToBackgroundTime'
const sessionEnds = 3_600_000

const {saveUserDataToSharedStorage, loadUsernameFromSharedStorage} = sharedGroupPreferences()

const shareSignIn = () => {
  const {auth, profiles, init} = store.getState()
  return saveUserDataToSharedStorage({auth, profiles: profiles.data, init, screen: null, params: null})
}

/** Takes over the screen that the share extension asks for. */
const takeSharedScreen = async () => {
  try {
    const {screen, params} = JSON.parse((await loadUsernameFromSharedStorage()) || '{}') as Partial<SavedData>
    if (!screen) return
    store.dispatch(setDeeplinkShareScreen(screen, params ?? {}))
  } catch {
    return console.log('What the share extension left cannot be read')
  }
  await shareSignIn()
}

/** The share extension has no sign-in of its own: it follows the app's. */
export const keepSignInShared = async () => {
  // It may have asked for a screen while the app was closed.
  if (appPlatform === 'ios') await takeSharedScreen()
  await shareSignIn()
  startListening({
    predicate: (_, now, before) =>
      now.auth !== before.auth || now.profiles.data !== before.profiles.data || now.init !== before.init,
    effect: shareSignIn,
  })
}

export const handleAppStateChange = async (state: AppStateStatus) => {
  if (state === 'background') {
    void storage.set(leftAt, String(Date.now()))
    void persistor.flush()
  }
  if (state === 'active' && Date.now() - Number(await storage.get(leftAt)) > sessionEnds)
    store.dispatch(getSession(appPlatform, appVersion))
  if (state === 'active') {
    askForUnfinished(store)
    await takeSharedPictures()
  }
  if (appPlatform === 'ios') await takeSharedScreen()
}
