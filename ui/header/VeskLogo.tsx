import Svg, {Path} from 'react-native-svg'

import {colors} from '../theme/colors'

/** The name under a coat hanger's hook. */
export const VeskLogo = ({color = colors.accent}: {color?: string}) => (
  <Svg width={80} height={60} viewBox="0 0 80 60" fill="none" stroke={color} strokeLinecap="round" aria-hidden>
    <Path d="M37 10.5a3 3 0 1 1 3.6 2.9c-.4.1-.6.4-.6.8v1.9L24 24.6M40 16.1l16 8.5" strokeWidth={1.8} />
    <Path
      d="M6 31l7 17 7-17M35 31H26.5v17H35M26.5 39.3h7M52.5 33.4c-1.2-1.7-3-2.7-5.2-2.7-3 0-5.1 1.7-5.1 4.2 0 6.2 11 2.6 11 8.9 0 2.7-2.3 4.5-5.6 4.5-2.7 0-4.9-1.2-6-3.3M61 31v17M73.5 31L61.6 41M65.7 37.6L74 48"
      strokeWidth={3}
      strokeLinejoin="round"
    />
  </Svg>
)
