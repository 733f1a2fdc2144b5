import type {ImageProps} from 'expo-image'
import {useState} from 'react'

import {Image} from '@/ui/images/Image'

type Props = Pick<ImageProps, 'style' | 'contentPosition'> & {
  source: string
  /** Width to height while the picture is on its way. */
  ratio: number
}

/** A picture as wide as its place, and as high as its own proportions ask for. The control around it has the label. */
export function FitWidthImage({source, ratio, style, contentPosition}: Props) {
  const [aspectRatio, setAspectRatio] = useState(ratio)
  return (
    <Image
      source={source}
      style={[{width: '100%', aspectRatio}, style]}
      contentPosition={contentPosition}
      // Its height is known only then. The page of a carousel that nobody has turned to yet counts, too.
      loading="eager"
      onLoad={({source: {width, height}}) => {
        if (width && height) setAspectRatio(width / height)
      }}
      alt=""
    />
  )
}
