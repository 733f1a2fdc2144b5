import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

export const UpcycleIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 3.5l3.5 6M12 3.5l-4.5 7.5M17.5 12l3.5 6a1.5 1.5 0 0 1-1.3 2.25H13.5M6.5 13L3 18a1.5 1.5 0 0 0 1.3 2.25h5.2M15.5 18l-2.5 2.25 2.5 2.25M5.5 12l1.75-1 1.25 3M12.5 9l3 .75.75-3.25" />
  </Icon>
)
