import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const CartIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M2.75 4h1.6a1 1 0 0 1 .98.8L7.5 15.25h10.25a1 1 0 0 0 .97-.76L20.5 7.5H5.9" />
    <Circle cx={8.75} cy={19.25} r={1.25} />
    <Circle cx={16.75} cy={19.25} r={1.25} />
  </Icon>
)
