import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const CommentIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 4c-4.97 0-8.75 3.3-8.75 7.5 0 2.3 1.1 4.3 2.95 5.65-.1 1.2-.6 2.3-1.45 3.1 1.75 0 3.3-.55 4.5-1.55.85.2 1.8.3 2.75.3 4.97 0 8.75-3.3 8.75-7.5S16.97 4 12 4z" />
  </Icon>
)
