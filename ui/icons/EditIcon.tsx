import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const EditIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M4 20l.9-4.4L15.75 4.75a1.75 1.75 0 0 1 2.5 0l1 1a1.75 1.75 0 0 1 0 2.5L8.4 19.1zM13.75 6.75l3.5 3.5" />
  </Icon>
)
