import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const ExpandIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M14.25 4.25h5.5v5.5M19.75 4.25l-6.5 6.5M9.75 19.75h-5.5v-5.5M4.25 19.75l6.5-6.5" />
  </Icon>
)
