import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const EyeOffIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M9.75 6c.72-.17 1.47-.25 2.25-.25 4.1 0 7.5 2.25 9.5 6.25a13 13 0 0 1-2.6 3.5M6.3 7.4A12.9 12.9 0 0 0 2.5 12c2 4 5.4 6.25 9.5 6.25 1.9 0 3.65-.48 5.2-1.38" />
    <Path d="M9.9 9.85a3 3 0 0 0 4.25 4.25M4 4l16 16" />
  </Icon>
)
