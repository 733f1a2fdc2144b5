import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const GlobeIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={12} r={8.5} />
    <Path d="M3.5 12h17M12 3.5c2.3 2.4 3.5 5.25 3.5 8.5s-1.2 6.1-3.5 8.5c-2.3-2.4-3.5-5.25-3.5-8.5S9.7 5.9 12 3.5z" />
  </Icon>
)
