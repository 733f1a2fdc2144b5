import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const EyeIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M2.5 12C4.5 8 7.9 5.75 12 5.75S19.5 8 21.5 12c-2 4-5.4 6.25-9.5 6.25S4.5 16 2.5 12z" />
    <Circle cx={12} cy={12} r={3} />
  </Icon>
)
