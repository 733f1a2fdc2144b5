import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

/** A thumb up. Turned over, it is one down. */
export const ThumbIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7.5 10.75 11 3.5a2.4 2.4 0 0 1 2.4 2.4v3.6h5a1.9 1.9 0 0 1 1.85 2.25l-1.3 6.9a1.9 1.9 0 0 1-1.85 1.6H7.5zM7.5 10.75H3.75v9.5H7.5z" />
  </Icon>
)
