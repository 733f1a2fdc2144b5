import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ChevronRightIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9.25 5.5l6.5 6.5-6.5 6.5" />
  </Icon>
)
