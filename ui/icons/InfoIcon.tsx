import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const InfoIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="M12 11.25v5M12 7.75v.1" />
  </Icon>
)
