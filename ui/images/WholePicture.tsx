import {useState} from 'react'
import {StyleSheet, type ImageStyle, type StyleProp} from 'react-native'

import {Image} from '@/ui/images/Image'
import {colors} from '../theme/colors'
import {imageConstants} from './imageConstants'

type Props = {
  url?: string | null
  /** Width to height, until the picture tells its own. */
  ratio?: number
  style?: StyleProp<ImageStyle>
}

const styles = StyleSheet.create({picture: {width: '100%', backgroundColor: colors.picture}})

/** A picture as wide as its place, and as high as it has to be to show whole. */
export function WholePicture({url, ratio = 1, style}: Props) {
  const [aspectRatio, setAspectRatio] = useState(ratio)
  return (
    <Image
      source={url || imageConstants.noPicture}
      style={[styles.picture, {aspectRatio}, style]}
      onLoad={({source: {width, height}}) => {
        if (width && height) setAspectRatio(width / height)
      }}
      alt=""
    />
  )
}
