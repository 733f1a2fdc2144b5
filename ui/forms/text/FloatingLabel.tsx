import type {StyleProp, TextStyle} from 'react-native'
import Animated from 'react-native-reanimated'

import {Text} from '@/ui/Text'
import {typeStyles} from '@/ui/theme/fonts'
import {themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  place: {
    position: 'absolute',
    left: 1,
    top: 0,
    pointerEvents: 'none',
    transformOrigin: '0% 0%',
    transitionProperty: 'transform',
    transitionDuration: 150,
  },
  text: {fontSize: typeStyles.input.fontSize, lineHeight: 20, color: theme.hint},
}))

type Props = {
  text: string
  floats: boolean
  /** Where the field's text begins, and what stays free at its end. */
  indent: number
  end: number
  style?: StyleProp<TextStyle>
}

/** Lies in an empty field like a placeholder, and moves above the text once there is some. */
export function FloatingLabel({text, floats, indent, end, style}: Props) {
  const styles = useStyles()
  const transform = floats
    ? [{translateX: indent}, {translateY: 6}, {scale: 0.7}]
    : [{translateX: indent}, {translateY: 15}, {scale: 1}]
  return (
    <Animated.View aria-hidden style={[styles.place, {right: indent + end, transform}]}>
      <Text numberOfLines={1} style={[styles.text, style]}>
        {text}
      </Text>
    </Animated.View>
  )
}
