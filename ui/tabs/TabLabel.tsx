import type {ReactNode} from 'react'
import {View, type ColorValue} from 'react-native'

import type {Translated} from '../i18n/translate'
import {Text} from '../Text'
import {space} from '../theme/themed'

type Props = {title: Translated; fontSize: number; color: ColorValue; badge?: ReactNode}

/** A tab's title, with what is new beside it. */
export const TabLabel = ({title, fontSize, color, badge}: Props) => (
  <View style={{flexDirection: 'row', alignItems: 'center', gap: space.s, maxWidth: '100%'}}>
    <Text
      font="ClashDisplayVariableMedium"
      numberOfLines={2}
      style={{flexShrink: 1, fontSize, textAlign: 'center', color}}
    >
      {title}
    </Text>
    {badge}
  </View>
)
