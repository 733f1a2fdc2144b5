import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const FlamePercentIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12.25 2.75c.4 3.1 2 4.4 3.6 6.2 1.6 1.75 2.9 3.55 2.9 5.8a6.75 6.75 0 0 1-13.5 0c0-2.6 1.3-4.4 2.75-6 .25 1.5.85 2.4 1.75 3 .1-3.6.8-6.5 2.5-9z" />
    <Path d="M14.25 12.75l-4.5 5" />
    <Circle cx={9.9} cy={13.4} r={0.6} />
    <Circle cx={14.1} cy={17.1} r={0.6} />
  </Icon>
)
