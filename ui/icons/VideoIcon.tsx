import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const VideoIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.5 6.5h9.5a1.5 1.5 0 0 1 1.5 1.5v8a1.5 1.5 0 0 1-1.5 1.5H4.5A1.5 1.5 0 0 1 3 16V8a1.5 1.5 0 0 1 1.5-1.5zM15.5 10.5l5.5-3v9l-5.5-3" />
  </Icon>
)
