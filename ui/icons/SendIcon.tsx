import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SendIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M20.75 3.25L10.5 13.5M20.75 3.25l-6.5 17.5-3.75-7.25-7.25-3.75z" />
  </Icon>
)
