import {Path, Rect} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const GiftIcon = (props: IconProps) => (
  <Icon {...props}>
    <Rect x={3.75} y={8} width={16.5} height={4} rx={1} />
    <Path d="M5.25 12v6.75a1.5 1.5 0 0 0 1.5 1.5h10.5a1.5 1.5 0 0 0 1.5-1.5V12M12 8v12.25M12 8S10.9 3.75 8.5 3.75a2.1 2.1 0 0 0 0 4.25zM12 8s1.1-4.25 3.5-4.25a2.1 2.1 0 0 1 0 4.25z" />
  </Icon>
)
