import type {ComponentType} from 'react'

import {firstScreens, otherScreens} from '@/features/doors'
import type {FirstRoute} from '@/features/firstScreens'
import type {RouteName, ScreenProps, Views} from '@/ui/screen'
import type {Routes} from './routes'

const first: Record<FirstRoute, true> = {LoginScreen: true, MainScreen: true}

/** What a route shows, from whichever script holds it. */
export const contentOf = (name: RouteName) => {
  const find = ({views}: {views: Partial<Views<Routes>>}) => views[name]?.() as ComponentType<ScreenProps>
  return name in first ? firstScreens.component(find) : otherScreens.component(find)
}
