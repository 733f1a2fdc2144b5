import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size, space} from '../theme/themed'

type Props = {
  /** Shown as it is: the caller translates it. */
  title: string
  /** A tip button, a filter, at the right end. */
  rightElement?: ReactNode
  customStyles?: StyleProp<ViewStyle>
}

/** The title of a screen whose header has none. */
export const TitleRow = ({title, rightElement, customStyles}: Props) => (
  <View
    style={[
      {minHeight: size.headerRow, flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: 20},
      customStyles,
    ]}
  >
    <View role="heading" style={{flex: 1}}>
      <Text font="ClashDisplayVariableSemibold" style={{fontSize: 22, lineHeight: 28, color: colors.accent}}>
        {title}
      </Text>
    </View>
    {rightElement}
  </View>
)
