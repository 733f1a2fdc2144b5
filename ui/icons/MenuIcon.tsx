import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const MenuIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 6.5h16M4 12h16M4 17.5h10" />
  </Icon>
)
