import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const BackIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M20 12H4.5M11 5l-7 7 7 7" />
  </Icon>
)
