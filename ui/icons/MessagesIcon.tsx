import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const MessagesIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.75 4.75h14.5a1.5 1.5 0 0 1 1.5 1.5v9.5a1.5 1.5 0 0 1-1.5 1.5H11l-4.5 3.5v-3.5H4.75a1.5 1.5 0 0 1-1.5-1.5v-9.5a1.5 1.5 0 0 1 1.5-1.5z" />
    <Path d="M7.5 9.25h9M7.5 12.75h5.5" />
  </Icon>
)
