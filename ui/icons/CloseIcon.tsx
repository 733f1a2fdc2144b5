import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const CloseIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 5.5l13 13M18.5 5.5l-13 13" />
  </Icon>
)
