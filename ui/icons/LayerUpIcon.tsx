import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const LayerUpIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 13.5V4M8.25 7.5 12 3.75l3.75 3.75M6.5 11.25 3.75 13 12 17.5l8.25-4.5-2.75-1.75M3.75 16.75 12 21.25l8.25-4.5" />
  </Icon>
)
