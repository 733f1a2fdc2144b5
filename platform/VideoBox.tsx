import {useEvent, useEventListener} from 'expo'
import {useVideoPlayer, VideoView} from 'expo-video'
import {ActivityIndicator, StyleSheet} from 'react-native'

export type VideoProps = {
  uri: string
  onVideoEnd?: () => void
  /** A short one among pictures: silent, and over again. */
  isClip?: boolean
}

/** Plays a video from its beginning, also when the phone is silenced. */
export function VideoBox({uri, isClip = false, onVideoEnd = () => {}}: VideoProps) {
  const player = useVideoPlayer(uri, made => {
    made.muted = isClip
    made.loop = isClip
    made.play()
  })
  const {status} = useEvent(player, 'statusChange', {status: player.status})
  useEventListener(player, 'playToEnd', onVideoEnd)
  // Nothing else would take a broken one away.
  useEventListener(player, 'statusChange', now => {
    if (now.status === 'error') onVideoEnd()
  })
  return (
    <>
      <VideoView style={StyleSheet.absoluteFill} player={player} contentFit="contain" nativeControls={false} />
      {status === 'loading' && <ActivityIndicator style={StyleSheet.absoluteFill} color="#fff" />}
    </>
  )
}
