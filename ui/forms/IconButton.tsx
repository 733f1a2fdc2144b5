import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {size} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  /** What it does, in English: "Share". Nobody sees it, but it is heard. */
  label: string
  /** The name of what it belongs to, where a list has many of it. */
  of?: string
  /** The icon. */
  children: ReactNode
  onPress: () => void
  /** Makes it a switch, such as a heart. */
  isOn?: boolean
  disabled?: boolean
  /** Its place. Beside the page's margin, -10 brings the icon itself to the edge. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  button: {width: size.touch, height: size.touch, alignItems: 'center', justifyContent: 'center'},
})

/** An icon to press, on a ground as large as a finger. */
export function IconButton({label, of, isOn, style, ...touchable}: Props) {
  const translate = useTranslate()
  return (
    <Touchable
      role={isOn === undefined ? 'button' : 'switch'}
      aria-label={[translate(label), of].filter(Boolean).join(', ')}
      aria-checked={isOn}
      style={[styles.button, style]}
      {...touchable}
    />
  )
}
