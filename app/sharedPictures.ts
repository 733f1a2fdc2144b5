import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native'

import {screens as signIn} from '@/features/auth/routes'
import {takeSharedRecord, type SharedRecord} from '@/platform/sharedPictures'
import {store} from '@/store'

let waiting: SharedRecord | undefined
let show = () => {}

/** Looks whether another app has handed over pictures. */
export const takeSharedPictures = async () => {
  waiting = (await takeSharedRecord()) ?? waiting
  show()
}

/** Opens the screen for shared pictures once somebody is signed in. */
export const followSharedPictures = (navigation: NavigationContainerRef<ParamListBase>) => {
  show = () => {
    const inFront = navigation.getCurrentRoute()?.name ?? ''
    if (!waiting || !store.getState().auth.isLoggedIn || inFront in signIn) return
    const data = waiting
    waiting = undefined
    navigation.navigate('ShareToVeskScreen', {data})
  }
  navigation.addListener('state', show)
  show()
}
