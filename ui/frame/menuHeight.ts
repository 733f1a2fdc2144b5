import {Dimensions, Platform} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'

const notched = [812, 896, 844, 926, 852, 932]

export const isIphoneXorAbove = () => {
  const {height, width} = Dimensions.get('window')
  const isPhone = Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV
  return isPhone && (notched.includes(height) || notched.includes(width))
}

const inset = initialWindowMetrics?.insets.bottom ?? 0

/** What a page that reaches the lower edge of the window keeps free for the menu. */
export const bottomMenuHeight = isIphoneXorAbove() ? 96 : (Platform.OS === 'ios' ? 76 : 70) + inset

/** The same for a page inside `SafeAreaView`, which keeps clear of the system's own bar. */
export const bottomMenuHeightNewSafeAreaView = isIphoneXorAbove() ? 58 : 74

/** Whether Android's own bar takes room from the window. */
export const isAndroidBottomMenuVisible = () => {
  const screen = Dimensions.get('screen').height
  const window = Dimensions.get('window').height
  console.log('Heights of screen and window:', screen, window)
  return screen - window > 50
}
