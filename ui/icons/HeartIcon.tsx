import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const HeartIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 20.25C7.5 17 3.25 13.5 3.25 9.25a4.75 4.75 0 0 1 8.75-2.6 4.75 4.75 0 0 1 8.75 2.6c0 4.25-4.25 7.75-8.75 11z" />
  </Icon>
)
