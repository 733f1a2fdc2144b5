import {useState} from 'react'
import type {ImageStyle, StyleProp} from 'react-native'

import {Image} from '@/ui/images/Image'

type Props = {
  source: string
  /** Width to height while the picture is on its way. */
  ratio: number
  style?: StyleProp<ImageStyle>
}

/** A picture as wide as its place, and as high as its own proportions ask for. The control around it has the label. */
export function FitWidthImage({source, ratio, style}: Props) {
  const [aspectRatio, setAspectRatio] = useState(ratio)
  return (
    <Image
      source={source}
      style={[{width: '100%', aspectRatio}, style]}
      // Its height is known only then. The page of a carousel that nobody has turned to yet counts, too.
      loading="eager"
      onLoad={({source: {width, height}}) => {
        if (width && height) setAspectRatio(width / height)
      }}
      alt=""
    />
  )
}
