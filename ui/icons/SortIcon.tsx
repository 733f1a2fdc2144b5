import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SortIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M7.5 4.5v15M3.75 15.75l3.75 3.75 3.75-3.75M16.5 19.5v-15M12.75 8.25L16.5 4.5l3.75 3.75" />
  </Icon>
)
