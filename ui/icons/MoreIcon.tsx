import {Circle} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const MoreIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={5} cy={12} r={1} />
    <Circle cx={12} cy={12} r={1} />
    <Circle cx={19} cy={12} r={1} />
  </Icon>
)
