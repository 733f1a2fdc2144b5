import type {StyleProp, ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {size, space, themed} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  label: string
  value: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

const useStyles = themed(theme => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.touch},
  track: {
    width: 42,
    height: 24,
    padding: 2,
    borderRadius: 12,
    backgroundColor: theme.homeConnectBackground,
    transitionProperty: 'backgroundColor',
    transitionDuration: 150,
  },
  on: {backgroundColor: colors.accent},
  thumb: {
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: colors.white,
    transform: [{translateX: 0}],
    transitionProperty: 'transform',
    transitionDuration: 150,
  },
  right: {transform: [{translateX: 18}]},
}))

/** Something to turn on and off; the whole row acts. */
export function SwitchRow({label, value, onPress, style}: Props) {
  const styles = useStyles()
  const translate = useTranslate()
  return (
    <Touchable
      style={[styles.row, style]}
      role="switch"
      aria-label={translate(label)}
      aria-checked={value}
      onPress={onPress}
    >
      <Text type="row">{translate(label)}</Text>
      <Animated.View style={[styles.track, value && styles.on]}>
        <Animated.View style={[styles.thumb, value && styles.right]} />
      </Animated.View>
    </Touchable>
  )
}
