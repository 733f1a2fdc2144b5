import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native'

import {logScreenView} from '@/platform/analytics'
import {mayTrack} from '@/platform/tracking'

const count = async (route: string) => {
  if (await mayTrack()) await logScreenView(route)
}

/** Tells the analytics service of each screen but the first. */
export const countScreenViews = (navigation: NavigationContainerRef<ParamListBase>) => {
  let last = navigation.getCurrentRoute()?.name
  navigation.addListener('state', () => {
    const route = navigation.getCurrentRoute()?.name
    if (route && route !== last) count(route).catch(console.log)
    last = route
  })
}
