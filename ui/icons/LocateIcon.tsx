import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const LocateIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={12} r={6.5} />
    <Circle cx={12} cy={12} r={1.5} />
    <Path d="M12 2.5v3M12 18.5v3M2.5 12h3M18.5 12h3" />
  </Icon>
)
