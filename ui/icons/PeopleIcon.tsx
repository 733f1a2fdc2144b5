import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const PeopleIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={9} cy={8.5} r={3.5} />
    <Path d="M2.75 19.5c.5-3.5 2.9-5.25 6.25-5.25s5.75 1.75 6.25 5.25M15.5 5.2a3.5 3.5 0 0 1 0 6.6M17.75 14.6c2 .65 3.2 2.3 3.5 4.9" />
  </Icon>
)
