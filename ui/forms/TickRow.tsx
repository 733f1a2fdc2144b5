import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import type {Label} from '../i18n/translate'
import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {size, space} from '../theme/themed'
import {Touchable} from '../Touchable'
import {Tick} from './Tick'

type Props = Label & {
  isOn: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch},
  name: {flexShrink: 1},
})

/** A sentence that one agrees to, or not. */
export function TickRow({title, name, isOn, onPress, style}: Props) {
  const translate = useTranslate()
  return (
    <Touchable style={[styles.row, style]} role="checkbox" aria-checked={isOn} onPress={onPress}>
      <Tick isOn={isOn} />
      <Text type="body" style={styles.name}>
        {name ?? translate(title)}
      </Text>
    </Touchable>
  )
}
