import {useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import Animated from 'react-native-reanimated'

import {Text} from '@/ui/Text'
import {typeStyles} from '@/ui/theme/fonts'
import {themed} from '@/ui/theme/themed'

const lineHeight = 20
const scale = 0.7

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
  text: {fontSize: typeStyles.input.fontSize, lineHeight, color: theme.hint},
}))

/** How far below a field's edge its text begins, so that the label has room above: more for people who read large texts. */
export const useLabelRoom = () => {
  const [height, onHeight] = useState(lineHeight)
  return {room: 2 + scale * height, onHeight}
}

type Props = {
  text: string
  floats: boolean
  /** Where the field's text begins, and what stays free at its end. */
  indent: number
  end: number
  style?: StyleProp<TextStyle>
  /** That of `useLabelRoom`. */
  onHeight: (height: number) => void
}

/** Lies in an empty field like a placeholder, and moves above the text once there is some. */
export function FloatingLabel({text, floats, indent, end, style, onHeight}: Props) {
  const styles = useStyles()
  const transform = floats
    ? [{translateX: indent}, {translateY: 6}, {scale}]
    : [{translateX: indent}, {translateY: 15}, {scale: 1}]
  return (
    <Animated.View
      aria-hidden
      style={[styles.place, {right: indent + end, transform}]}
      onLayout={({nativeEvent}) => onHeight(nativeEvent.layout.height)}
    >
      <Text numberOfLines={1} style={[styles.text, style]}>
        {text}
      </Text>
    </Animated.View>
  )
}
