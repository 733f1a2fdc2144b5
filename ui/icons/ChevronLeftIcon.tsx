import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ChevronLeftIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M14.75 5.5L8.25 12l6.5 6.5" />
  </Icon>
)
