import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const PlayIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M8 5l11 7-11 7z" />
  </Icon>
)
