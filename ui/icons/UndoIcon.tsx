import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const UndoIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M8.5 4.75 4.25 9l4.25 4.25M4.5 9h9.75a5.1 5.1 0 0 1 0 10.25H8" />
  </Icon>
)
