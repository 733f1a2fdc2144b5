import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ShareIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 14.75V3.5M7.75 7.25L12 3.25l4.25 4" />
    <Path d="M8 10.75H6.25a1.5 1.5 0 0 0-1.5 1.5v6.5a1.5 1.5 0 0 0 1.5 1.5h11.5a1.5 1.5 0 0 0 1.5-1.5v-6.5a1.5 1.5 0 0 0-1.5-1.5H16" />
  </Icon>
)
