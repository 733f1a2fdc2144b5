import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const LocationIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 20.75c4.2-3.9 6.75-7.3 6.75-10.75a6.75 6.75 0 0 0-13.5 0c0 3.45 2.55 6.85 6.75 10.75z" />
    <Circle cx={12} cy={10} r={2.5} />
  </Icon>
)
