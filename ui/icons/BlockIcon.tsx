import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const BlockIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="M6 6l12 12" />
  </Icon>
)
