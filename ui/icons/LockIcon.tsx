import {Path, Rect} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const LockIcon = (props: IconProps) => (
  <Icon {...props}>
    <Rect x={5} y={10.5} width={14} height={9.75} rx={2} />
    <Path d="M8 10.5V7.75a4 4 0 0 1 8 0v2.75M12 14.5v2" />
  </Icon>
)
