import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '../i18n/useTranslate'
import {Text} from '../Text'
import {size, space} from '../theme/themed'
import {Touchable} from '../Touchable'

type Props = {
  /** What it does, in English: "Share". It is heard, not seen. */
  label: string
  /** The name of what it belongs to, where a page has many of it. */
  of?: string
  /** The icon. */
  children: ReactNode
  /** Stands beside the icon. */
  count?: number
  /** For what a press turns on and off, such as a heart. */
  isOn?: boolean
  disabled?: boolean
  /** Its place. A margin of -10 brings the icon itself to the page's margin. */
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

const styles = StyleSheet.create({
  button: {
    minWidth: size.touch,
    height: size.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: (size.touch - size.icon) / 2,
  },
})

/** An icon to press, on a ground as large as a finger. */
export function IconButton({label, of, count, isOn, children, style, ...touchable}: Props) {
  const translate = useTranslate()
  return (
    <Touchable
      aria-label={[translate(label), of, count].filter(part => part !== undefined).join(', ')}
      isOn={isOn}
      style={[styles.button, style]}
      {...touchable}
    >
      {children}
      {count !== undefined && <Text type="note">{count}</Text>}
    </Touchable>
  )
}
