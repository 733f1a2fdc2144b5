import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Touchable} from '@/ui/Touchable'

export const buttonWidth = 40

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: buttonWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
})

type Props = {label: string; onPress: () => void; style?: StyleProp<ViewStyle>; children: ReactNode}

/** An icon to press at the right end of a field. */
export function FieldButton({label, onPress, style, children}: Props) {
  const translate = useTranslate()
  return (
    <Touchable aria-label={translate(label)} hitSlop={7} onPress={onPress} style={[styles.button, style]}>
      {children}
    </Touchable>
  )
}
