import {useEffect, useRef, type ReactNode} from 'react'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'

type Props = {
  /** What it opens; it is heard, not seen. */
  label?: string
  singleTap?: () => void
  doubleTap?: () => void
  longPress?: () => void
  /** How soon the second tap comes, in milliseconds. */
  delay?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Tells one tap from two. The single one acts once no second can follow. */
export function DoubleClick({label, singleTap, doubleTap, longPress, delay, style, children}: Props) {
  const window = delay || 200
  const first = useRef<{timer: ReturnType<typeof setTimeout>; at: number}>(undefined)
  useEffect(() => () => clearTimeout(first.current?.timer), [])

  const press = () => {
    const pending = first.current
    if (!pending) {
      const timer = setTimeout(() => {
        first.current = undefined
        singleTap?.()
      }, window)
      first.current = {timer, at: Date.now()}
    } else if (Date.now() - pending.at < window) {
      clearTimeout(pending.timer)
      first.current = undefined
      doubleTap?.()
    }
  }
  return (
    <Pressable role="button" aria-label={label} style={style} onPress={press} onLongPress={longPress}>
      {children}
    </Pressable>
  )
}
