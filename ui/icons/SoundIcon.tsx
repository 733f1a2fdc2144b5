import {Path} from 'react-native-svg'

import {Icon, type IconProps} from './Icon'

/** A speaker, crossed out while it is silent. */
export const SoundIcon = ({isOff, ...props}: IconProps & {isOff?: boolean}) => (
  <Icon {...props}>
    <Path d="M4 9.5v5h3.5L12 18.5v-13L7.5 9.5z" />
    <Path d={isOff ? 'M16 9.5l5 5M21 9.5l-5 5' : 'M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11'} />
  </Icon>
)
