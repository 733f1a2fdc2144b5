import type {ReactNode} from 'react'
import Svg from 'react-native-svg'

import {useTheme} from '@/ui/theme/useTheme'

export type IconProps = {
  size?: number
  /** The theme's text colour unless given. */
  color?: string
  /** Filled in with the same colour: a heart that is given, a star that is earned. */
  filled?: boolean
}

/** The frame of every drawing: 24 units wide and high, thin round lines. The control around it has the label. */
export function Icon({size = 24, color, filled, children}: IconProps & {children: ReactNode}) {
  const {themeMainFontColor} = useTheme()
  const line = color ?? themeMainFontColor
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={filled ? line : 'none'}
      stroke={line}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      {children}
    </Svg>
  )
}
