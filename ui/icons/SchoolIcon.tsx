import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SchoolIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M2.5 9.25L12 4.5l9.5 4.75L12 14zM6.25 11.25v5c1.5 1.6 3.5 2.5 5.75 2.5s4.25-.9 5.75-2.5v-5M21.5 9.25v5.5" />
  </Icon>
)
