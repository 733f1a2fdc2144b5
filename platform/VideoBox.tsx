import {useEvent, useEventListener} from 'expo'
import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

export type VideoProps = {
  uri: string
  onVideoEnd?: () => void
  /** A short one among pictures: silent, and over again. */
  isClip?: boolean
  isPaused?: boolean
  /** How much of it has played, from 0 to 1. */
  onProgress?: (share: number) => void
}

/** Plays a video from its beginning, also when the phone is silenced. */
export function VideoBox({uri, isClip = false, isPaused, onProgress, onVideoEnd = () => {}}: VideoProps) {
  const player = useVideoPlayer(uri, made => {
    made.muted = isClip
    made.loop = isClip
    made.timeUpdateEventInterval = onProgress ? 0.1 : 0
    made.play()
  })
  useEffect(() => (isPaused ? player.pause() : player.play()), [player, isPaused])
  const {status} = useEvent(player, 'statusChange', {status: player.status})
  useEventListener(player, 'playToEnd', onVideoEnd)
  useEventListener(player, 'timeUpdate', ({currentTime}) => {
    if (player.duration) onProgress?.(currentTime / player.duration)
  })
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
