import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ChevronDownIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 8.75l6.5 6.5 6.5-6.5" />
  </Icon>
)
