import {useEffect, useRef} from 'react'

import type {ClipProps} from './ClipBox'

export type {ClipProps}

/** A clip that fills its place, over and over again, without controls of its own. */
export function ClipBox({uri, isPlaying, isMuted, onReady, onError}: ClipProps) {
  const video = useRef<HTMLVideoElement>(null)
  useEffect(() => {
    const player = video.current
    if (!isPlaying) return player?.pause()
    // Without a press before it, browsers play no sound. A clip that is gone by then has nothing to play.
    player?.play().catch(() => {
      player.muted = true
      player.play().catch(console.log)
    })
  }, [isPlaying, uri])
  return (
    <video
      ref={video}
      src={uri}
      muted={isMuted}
      loop
      playsInline
      preload="auto"
      onLoadedData={onReady}
      onError={onError}
      style={{position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover'}}
    />
  )
}
