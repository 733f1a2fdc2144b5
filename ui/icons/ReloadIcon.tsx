import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ReloadIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M19.5 12a7.5 7.5 0 1 1-2.2-5.3l2.2 2.2M19.5 4.5v4.4h-4.4" />
  </Icon>
)
