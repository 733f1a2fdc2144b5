import {useState, type ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'

import {Image} from '@/ui/images/Image'
import {Clip} from '@/ui/video/Clip'

type Props = Omit<ComponentProps<typeof Clip>, 'onReady'> & {poster?: string | null}

/** A clip behind its first picture. Only one that plays has a player. */
export function PosterClip({poster, ...clip}: Props) {
  const {isPlaying, isWhole} = clip
  const [isReady, setIsReady] = useState(false)
  if (isReady && !isPlaying) setIsReady(false)
  return (
    // The picture goes as soon as the clip plays. In a browser, a press that had begun on it would be lost.
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {isPlaying && <Clip {...clip} onReady={() => setIsReady(true)} />}
      {!isReady && !!poster && (
        <Image
          source={poster}
          style={StyleSheet.absoluteFill}
          contentFit={isWhole ? 'contain' : 'cover'}
          priority="high"
          alt=""
        />
      )}
    </View>
  )
}
