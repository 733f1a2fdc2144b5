import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const PinIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M8.5 3.5h7l-1 6 3.25 3.25v1.5H6.25v-1.5L9.5 9.5zM12 14.25v6.25" />
  </Icon>
)
