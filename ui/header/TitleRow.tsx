import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {size, space} from '../theme/themed'

type Props = {
  title: string
  /** A tip button, a filter, at the right end. */
  rightElement?: ReactNode
  customStyles?: StyleProp<ViewStyle>
}

/** The title of a screen whose header has none. */
export function TitleRow({title, rightElement, customStyles}: Props) {
  const translate = useTranslate()
  return (
    <View
      style={[
        {
          minHeight: size.headerRow,
          flexDirection: 'row',
          alignItems: 'center',
          gap: space.m,
          paddingHorizontal: space.page,
        },
        customStyles,
      ]}
    >
      <Text type="title" style={{flex: 1}}>
        {translate(title)}
      </Text>
      {rightElement}
    </View>
  )
}
