import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const CheckIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.5 12.75l5 5L19.5 7" />
  </Icon>
)
