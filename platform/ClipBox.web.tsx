import {useEffect, useEffectEvent, useRef} from 'react'

import type {ClipProps} from './ClipBox'

export type {ClipProps}

/** A clip that fills its place, over and over again, without controls of its own. */
export function ClipBox({uri, isPlaying, isMuted, isWhole, onReady, onProgress, onSilenced, onError}: ClipProps) {
  const video = useRef<HTMLVideoElement>(null)
  const silence = useEffectEvent((player: HTMLVideoElement) => {
    player.muted = true
    player.play().catch(console.log)
    onSilenced?.()
  })
  useEffect(() => {
    const player = video.current
    if (!isPlaying) return player?.pause()
    // Without a press before it, browsers play no sound. A clip that is paused or gone by then has nothing to play.
    player?.play().catch((error: unknown) => {
      if ((error as Error).name === 'NotAllowedError' && !player.muted) silence(player)
    })
  }, [isPlaying, uri])
  const tellIfReady = useEffectEvent(() => {
    if (video.current!.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) onReady?.()
  })
  // Its first picture can come before React has mounted it, and that event is lost.
  useEffect(() => tellIfReady(), [])
  return (
    <video
      ref={video}
      src={uri}
      muted={isMuted}
      loop
      playsInline
      preload="auto"
      onLoadedData={onReady}
      onTimeUpdate={({currentTarget: {currentTime, duration}}) => onProgress?.(currentTime / (duration || 1))}
      onError={onError}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: isWhole ? 'contain' : 'cover',
      }}
    />
  )
}
