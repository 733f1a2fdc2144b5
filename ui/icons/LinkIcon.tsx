import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const LinkIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M10 14a4 4 0 0 0 5.9.4l3.1-3.1a4 4 0 0 0-5.65-5.65L12 7M14 10a4 4 0 0 0-5.9-.4L5 12.7a4 4 0 0 0 5.65 5.65L12 17" />
  </Icon>
)
