import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const TrashIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.25 6.75h15.5M9 6.5V4.75a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1V6.5" />
    <Path d="M6.25 6.75l.8 12.1a1.5 1.5 0 0 0 1.5 1.4h6.9a1.5 1.5 0 0 0 1.5-1.4l.8-12.1M10 10.75v5.5M14 10.75v5.5" />
  </Icon>
)
