import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const StarIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 3.25l2.7 5.5 6.05.88-4.38 4.27 1.04 6.03L12 17.08l-5.41 2.85 1.04-6.03-4.38-4.27 6.05-.88z" />
  </Icon>
)
