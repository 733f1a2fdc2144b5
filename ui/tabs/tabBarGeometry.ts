import {appPlatform} from '@/platform/device'
import {isIphoneXorAbove} from '../frame/menuHeight'
import {useAppSize} from '../frame/useAppSize'

type Place = {width: number; left: number}

type Options = {window: number; contentFullWidth?: boolean; isSmallIphone?: boolean}

const share = (window: number, percent: number): Place => ({
  width: (window * percent) / 100,
  left: (window * (100 - percent)) / 200,
})

/** Where the bar of the newer tab view stands. */
export const tabBarPlace = (tabs: number, {window, contentFullWidth, isSmallIphone}: Options): Place => {
  if (tabs === 1) return {width: window / 3, left: window / 3}
  if (tabs === 2 && contentFullWidth) return {width: window, left: 0}
  if (tabs === 2) return share(window, isSmallIphone ? 80 : 74)
  return {width: window - 40, left: 20}
}

/** Where the bar of the older one stands. */
export const olderTabBarPlace = (tabs: number, options: Options): Place => {
  const {window, contentFullWidth, isSmallIphone} = options
  if (tabs === 2 && !contentFullWidth) return share(window, isSmallIphone ? 64 : 60)
  if (tabs >= 4 && !contentFullWidth) return {width: window - 20, left: 10}
  return tabBarPlace(tabs, options)
}

/** What the width of a bar depends on. */
export const useBarRoom = (): Options => {
  const {width} = useAppSize()
  return {window: width, isSmallIphone: appPlatform === 'ios' && !isIphoneXorAbove()}
}
