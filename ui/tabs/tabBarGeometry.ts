import type {DimensionValue} from 'react-native'

import {appPlatform} from '@/platform/device'
import {isIphoneXorAbove} from '../frame/menuHeight'

const isSmallIphone = () => appPlatform === 'ios' && !isIphoneXorAbove()

/** What stays free on both sides of the newer tab view's bar. */
export const tabBarMargin = (tabs: number, contentFullWidth?: boolean): DimensionValue => {
  if (tabs === 1) return '33.33%'
  if (tabs !== 2) return 20
  if (contentFullWidth) return 0
  return isSmallIphone() ? '10%' : '13%'
}

/** The same for the older one. */
export const olderTabBarMargin = (tabs: number, contentFullWidth?: boolean): DimensionValue => {
  if (contentFullWidth) return tabBarMargin(tabs, true)
  if (tabs === 2) return isSmallIphone() ? '18%' : '20%'
  return tabs >= 4 ? 10 : tabBarMargin(tabs)
}
