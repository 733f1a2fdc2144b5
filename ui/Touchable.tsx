import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle} from 'react-native'

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** For what a press turns on and off: a heart, a chosen tile. It is heard. */
  isOn?: boolean
}

const styles = StyleSheet.create({pressed: {opacity: 0.7}, disabled: {opacity: 0.5}})

/**
 * A card, a tile, a picture that can be pressed; without `onPress` a plain view, unless it is disabled. Buttons and rows have components of
 * their own in `ui/forms`.
 */
export function Touchable({style, isOn, children, ...touchable}: TouchableProps) {
  if (!touchable.onPress && !touchable.disabled) return <View style={style}>{children}</View>
  return (
    <Pressable
      role="button"
      // Phones know selected buttons, browsers pressed ones. There `aria-disabled` alone would be lost.
      accessibilityState={{selected: isOn}}
      {...{'aria-pressed': isOn, accessibilityDisabled: touchable['aria-disabled']}}
      style={({pressed}) => [style, pressed && styles.pressed, touchable.disabled && styles.disabled]}
      {...touchable}
    >
      {children}
    </Pressable>
  )
}
