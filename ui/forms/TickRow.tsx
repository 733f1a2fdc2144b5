import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {Text} from '../Text'
import {size, space} from '../theme/themed'
import {Touchable} from '../Touchable'
import {Tick} from './Tick'

type Props = {
  /** What it says, as it stands. */
  name: string
  isOn: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch},
  name: {flexShrink: 1},
})

/** A sentence that one agrees to, or not. */
export const TickRow = ({name, isOn, onPress, style}: Props) => (
  <Touchable style={[styles.row, style]} role="checkbox" aria-checked={isOn} onPress={onPress}>
    <Tick isOn={isOn} />
    <Text type="body" style={styles.name}>
      {name}
    </Text>
  </Touchable>
)
