import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const FlashOffIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M13 3L9.9 7.35M7.6 10.55L5.5 13.5H12L11 21l3.6-5.05M16.7 13L18.5 10.5H13.6M4 4l16 16" />
  </Icon>
)
