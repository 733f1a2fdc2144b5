import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const FlashIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M13 3L5.5 13.5H12L11 21l7.5-10.5H12z" />
  </Icon>
)
