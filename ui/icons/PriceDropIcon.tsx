import {Circle, Path} from 'react-native-svg'

import {colors} from '../theme/colors'
import {Icon, type IconProps} from './Icon'

/** A drop with a percent sign, which stays readable when the drop is filled. */
export const PriceDropIcon = (props: IconProps) => (
  <Icon {...props}>
    <Path d="M12 2.75c3.3 3.7 6.5 7.4 6.5 11.4a6.5 6.5 0 0 1-13 0c0-4 3.2-7.7 6.5-11.4z" />
    <Path d="M14.4 11.6l-4.8 5.4" stroke={props.filled ? colors.white : props.color} />
    <Circle cx={9.8} cy={12.2} r={0.7} stroke={props.filled ? colors.white : props.color} />
    <Circle cx={14.2} cy={16.4} r={0.7} stroke={props.filled ? colors.white : props.color} />
  </Icon>
)
