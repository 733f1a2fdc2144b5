import {Circle, Path, Rect} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const GalleryIcon = (props: IconProps) => (
  <Icon {...props}>
    <Rect x={3.75} y={4.25} width={16.5} height={15.5} rx={2} />
    <Circle cx={8.5} cy={9} r={1.5} />
    <Path d="M4 17l4.5-4.25 3.25 3 4-4.25 4.5 4.5" />
  </Icon>
)
