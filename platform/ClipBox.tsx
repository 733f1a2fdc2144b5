import {useEvent} from 'expo'
import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet} from 'react-native'

export type ClipProps = {
  uri: string
  isPlaying: boolean
  isMuted?: boolean
  /** Its first picture can be seen. */
  onReady?: () => void
  onError?: (error: unknown) => void
}

/** A clip that fills its place, over and over again, without controls of its own. */
export function ClipBox({uri, isPlaying, isMuted = false, onReady, onError}: ClipProps) {
  const player = useVideoPlayer(uri, made => {
    made.muted = isMuted
    made.loop = true
    made.allowsExternalPlayback = false
    made.audioMixingMode = 'mixWithOthers'
  })
  const {status, error} = useEvent(player, 'statusChange', {status: player.status})
  useEffect(() => {
    if (isPlaying) player.play()
    else player.pause()
  }, [isPlaying, player])
  const tell = useEffectEvent(() => {
    if (status === 'readyToPlay') onReady?.()
    if (status === 'error') onError?.(error)
  })
  useEffect(() => tell(), [status])
  return <VideoView style={StyleSheet.absoluteFill} player={player} contentFit="cover" nativeControls={false} />
}
