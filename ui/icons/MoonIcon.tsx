import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const MoonIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M19.75 14.5A8 8 0 0 1 9.5 4.25a8 8 0 1 0 10.25 10.25z" />
  </Icon>
)
