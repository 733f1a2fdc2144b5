import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const FilterIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M3.5 7h8M17.5 7h3M3.5 17h3M12.5 17h8" />
    <Circle cx={14.5} cy={7} r={2.75} />
    <Circle cx={9.5} cy={17} r={2.75} />
  </Icon>
)
