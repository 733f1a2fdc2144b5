import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const CameraIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4.75 7.25h2.6l1.3-2.1a1 1 0 0 1 .85-.4h5a1 1 0 0 1 .85.4l1.3 2.1h2.6a1.5 1.5 0 0 1 1.5 1.5v9a1.5 1.5 0 0 1-1.5 1.5H4.75a1.5 1.5 0 0 1-1.5-1.5v-9a1.5 1.5 0 0 1 1.5-1.5z" />
    <Circle cx={12} cy={13} r={3.5} />
  </Icon>
)
