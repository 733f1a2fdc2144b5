import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const FlamePercentIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12.75 2.5c.2 2.9 1.75 4.2 3.35 6 1.85 2.05 3.15 4 3.15 6.25a7.25 7.25 0 0 1-14.5 0c0-2 .8-3.6 2.1-5 .35 1 .95 1.7 1.8 2.1-.1-3.7 1.4-7 4.1-9.35z" />
    <Path d="M14.25 13.5l-4.5 4.75" />
    <Path d="M10 14h.01M14 17.75h.01" strokeWidth={2.2} />
  </Icon>
)
