import type {ImageStyle, StyleProp} from 'react-native'

import {Image} from '@/ui/images/Image'
import {avatarSize} from '../theme/themed'
import {useTheme} from '../theme/useTheme'
import {imageConstants} from './imageConstants'

type Props = {
  url?: string | null
  /** Where it stands, which tells its size, or its width. */
  place: keyof typeof avatarSize | number
  style?: StyleProp<ImageStyle>
}

/** A member's picture. It is silent: the name stands beside it, or on the control around it. */
export function Avatar({url, place, style}: Props) {
  const {homeConnectBackground: backgroundColor} = useTheme()
  const width = typeof place === 'number' ? place : avatarSize[place]
  const source = url || imageConstants.userPlaceholder
  return (
    <Image
      style={[{width, height: width, borderRadius: width / 2, backgroundColor}, style]}
      source={source}
      recyclingKey={source}
      alt=""
    />
  )
}
