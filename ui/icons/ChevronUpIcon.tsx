import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ChevronUpIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5.5 15.25L12 8.75l6.5 6.5" />
  </Icon>
)
