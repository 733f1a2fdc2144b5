import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const LayerDownIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 10.5V20M8.25 16.5 12 20.25l3.75-3.75M6.5 12.75 3.75 11 12 6.5l8.25 4.5-2.75 1.75M3.75 7.25 12 2.75l8.25 4.5" />
  </Icon>
)
