import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

type Props = {
  disableBottomSafeArea?: boolean
  disableTopSafeArea?: boolean
  disableSidesSafeArea?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The outer frame of a screen, clear of notch, system bars and rounded corners. */
export function SafeAreaView({
  disableBottomSafeArea,
  disableTopSafeArea,
  disableSidesSafeArea,
  style,
  children,
}: Props) {
  const {top, bottom, left, right} = useSafeAreaInsets()
  const insets = {
    paddingTop: disableTopSafeArea ? 0 : top,
    paddingBottom: disableBottomSafeArea ? 0 : bottom,
    paddingLeft: disableSidesSafeArea ? 0 : left,
    paddingRight: disableSidesSafeArea ? 0 : right,
  }
  return <View style={[{flex: 1}, insets, style]}>{children}</View>
}
