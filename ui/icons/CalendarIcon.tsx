import {Path, Rect} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const CalendarIcon = (props: IconProps) => (
  <Icon {...props}>
    <Rect x={3.75} y={5.25} width={16.5} height={15} rx={2} />
    <Path d="M3.75 9.75h16.5M8 3.25v3.5M16 3.25v3.5" />
  </Icon>
)
