import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle} from 'react-native'

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const styles = StyleSheet.create({pressed: {opacity: 0.7}, disabled: {opacity: 0.5}})

/**
 * A card, a tile, a picture that can be pressed; without `onPress` a plain view. Buttons and rows have components of
 * their own in `ui/forms`.
 */
export function Touchable({style, children, ...touchable}: TouchableProps) {
  if (!touchable.onPress) return <View style={style}>{children}</View>
  return (
    <Pressable
      role="button"
      style={({pressed}) => [style, pressed && styles.pressed, touchable.disabled && styles.disabled]}
      {...touchable}
    >
      {children}
    </Pressable>
  )
}
