import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SearchIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={10.75} cy={10.75} r={6.75} />
    <Path d="M15.75 15.75L20.5 20.5" />
  </Icon>
)
