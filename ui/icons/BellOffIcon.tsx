import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const BellOffIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M6 10a6 6 0 0 1 12 0c0 4 1 5.25 2 6.5H4C5 15.25 6 14 6 10z" />
    <Path d="M9.75 19.5a2.4 2.4 0 0 0 4.5 0" />
    <Path d="M4.5 4.5l15 15" />
  </Icon>
)
