import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SwapIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 8.25h15.5M15.5 4.25l4 4-4 4M20 15.75H4.5M8.5 11.75l-4 4 4 4" />
  </Icon>
)
