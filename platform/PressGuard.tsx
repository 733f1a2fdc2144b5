import {useRef} from 'react'
import {View, type GestureResponderEvent, type ViewProps} from 'react-native'

export type Props = ViewProps & {
  /** Hears of each press before what lies there, and whether it is the second one of a double press. */
  ignores: (isSecond: boolean) => boolean
}

// The second press of a double one comes within this time and distance.
const soon = 500
const near = 40

/** Keeps some presses from all that lies in it. */
export function PressGuard({ignores, ...view}: Props) {
  const last = useRef({timestamp: -soon, pageX: 0, pageY: 0})
  const isIgnored = ({nativeEvent: {timestamp, pageX, pageY}}: GestureResponderEvent) => {
    const before = last.current
    last.current = {timestamp, pageX, pageY}
    return ignores(timestamp - before.timestamp < soon && Math.hypot(pageX - before.pageX, pageY - before.pageY) < near)
  }
  return <View {...view} onStartShouldSetResponderCapture={isIgnored} />
}
