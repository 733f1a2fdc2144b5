import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const HandHeartIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M14.25 11.25c-2.5-1.8-4.25-3.3-4.25-5.25a2.3 2.3 0 0 1 4.25-1.2A2.3 2.3 0 0 1 18.5 6c0 1.95-1.75 3.45-4.25 5.25z" />
    <Path d="M3 14.25h3.25c2.25 0 3 1.5 5 1.5h1.75a1.6 1.6 0 0 1 0 3.25H9.5M14.5 16.75l4.25-2.2a1.6 1.6 0 0 1 1.6 2.75l-5.6 3.6a5 5 0 0 1-4.4.5L6.5 20H3" />
  </Icon>
)
