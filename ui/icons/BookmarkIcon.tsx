import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const BookmarkIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M6.75 3.75h10.5a1 1 0 0 1 1 1v15.5L12 15.75l-6.25 4.5V4.75a1 1 0 0 1 1-1z" />
  </Icon>
)
