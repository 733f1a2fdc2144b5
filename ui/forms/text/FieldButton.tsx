import type {ReactNode} from 'react'
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: {opacity: 0.6},
})

type Props = {label: string; onPress: () => void; style?: StyleProp<ViewStyle>; children: ReactNode}

/** An icon to press at the right end of a field. */
export function FieldButton({label, onPress, style, children}: Props) {
  const translate = useTranslate()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      hitSlop={7}
      onPress={onPress}
      style={({pressed}) => [styles.button, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  )
}
