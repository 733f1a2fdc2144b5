import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const SettingsIcon = (props: IconProps) => (
  <Icon {...props}>
    <Circle cx={12} cy={12} r={3} />
    <Path d="M10.6 3.5h2.8l.55 2.35 1.75 1 2.3-.7 1.4 2.4-1.75 1.65v2l1.75 1.65-1.4 2.4-2.3-.7-1.75 1-.55 2.35h-2.8l-.55-2.35-1.75-1-2.3.7-1.4-2.4 1.75-1.65v-2L4.6 8.55l1.4-2.4 2.3.7 1.75-1z" />
  </Icon>
)
