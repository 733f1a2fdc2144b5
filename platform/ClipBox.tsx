import {useEvent, useEventListener} from 'expo'
import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet} from 'react-native'

export type ClipProps = {
  uri: string
  isPlaying: boolean
  isMuted?: boolean
  /** Shows all of it, where its place has another shape. */
  isWhole?: boolean
  /** Its first picture can be seen. */
  onReady?: () => void
  /** How much of it has been played, from 0 to 1. */
  onProgress?: (share: number) => void
  /** A browser lets it play without sound only. */
  onSilenced?: () => void
  onError?: (error: unknown) => void
}

/** A clip that fills its place, over and over again, without controls of its own. */
export function ClipBox({uri, isPlaying, isMuted = false, isWhole, onReady, onProgress, onError}: ClipProps) {
  const player = useVideoPlayer(uri, made => {
    made.muted = isMuted
    made.loop = true
    made.allowsExternalPlayback = false
    made.audioMixingMode = 'mixWithOthers'
    made.timeUpdateEventInterval = onProgress ? 0.25 : 0
  })
  const {status, error} = useEvent(player, 'statusChange', {status: player.status})
  useEventListener(player, 'timeUpdate', ({currentTime}) => onProgress?.(currentTime / (player.duration || 1)))
  useEffect(() => {
    if (isPlaying) player.play()
    else player.pause()
  }, [isPlaying, player])
  useEffect(() => void Object.assign(player, {muted: isMuted}), [isMuted, player])
  const tell = useEffectEvent(() => {
    if (status === 'readyToPlay') onReady?.()
    if (status === 'error') onError?.(error)
  })
  useEffect(() => tell(), [status])
  return (
    <VideoView
      style={StyleSheet.absoluteFill}
      player={player}
      contentFit={isWhole ? 'contain' : 'cover'}
      nativeControls={false}
      // On Android the picture of a camera below would cover any other kind.
      surfaceType="textureView"
    />
  )
}
