import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const HouseIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M3.5 11L12 3.75 20.5 11" />
    <Path d="M5.75 9.25V18.5a1.75 1.75 0 0 0 1.75 1.75h9a1.75 1.75 0 0 0 1.75-1.75V9.25" />
    <Path d="M9.75 20.25V15a1 1 0 0 1 1-1h2.5a1 1 0 0 1 1 1v5.25" />
  </Icon>
)
