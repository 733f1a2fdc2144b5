import type {ReactNode} from 'react'
import {Text as PlatformText, type StyleProp, type TextStyle} from 'react-native'

import {
  BodyDemiBold,
  BodyNormal,
  ClashDisplayVariableMedium,
  ClashDisplayVariableRegular,
  ClashDisplayVariableSemibold,
} from './theme/fonts'

const fonts = {
  BodyNormal,
  BodyDemiBold,
  ClashDisplayVariableRegular,
  ClashDisplayVariableMedium,
  ClashDisplayVariableSemibold,
}

type Props = {
  font?: keyof typeof fonts
  numberOfLines?: number
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

/** Text in the app's own fonts. Without a size of its own it is 40 points high. */
export const Text = ({font, numberOfLines, style, children}: Props) => (
  <PlatformText
    numberOfLines={numberOfLines}
    style={[ClashDisplayVariableRegular, font && fonts[font], {fontSize: 40}, style]}
  >
    {children}
  </PlatformText>
)
