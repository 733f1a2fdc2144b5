import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const StopIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7 7h10v10H7z" />
  </Icon>
)
