import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SwitchCameraIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.5 10.5a7.75 7.75 0 0 1 14.1-2.75M19 3.75v4.25h-4.25M19.5 13.5a7.75 7.75 0 0 1-14.1 2.75M5 20.25V16h4.25" />
  </Icon>
)
