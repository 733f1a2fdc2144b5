import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const MinusIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.5 12h15" />
  </Icon>
)
