import {Circle, Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const TagIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 4.75v6.6a1.5 1.5 0 0 0 .44 1.06l7.65 7.65a1.5 1.5 0 0 0 2.12 0l5.85-5.85a1.5 1.5 0 0 0 0-2.12L12.41 4.44A1.5 1.5 0 0 0 11.35 4h-6.6a.75.75 0 0 0-.75.75z" />
    <Circle cx={8.25} cy={8.25} r={1.25} />
  </Icon>
)
