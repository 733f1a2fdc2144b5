import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const MoreIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M5 12h.01M12 12h.01M19 12h.01" strokeWidth={2.8} />
  </Icon>
)
