import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const PersonIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={8} r={4} />
    <Path d="M4.5 20.25c.6-3.9 3.6-6 7.5-6s6.9 2.1 7.5 6" />
  </Icon>
)
