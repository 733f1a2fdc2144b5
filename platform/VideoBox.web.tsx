import type {VideoProps} from './VideoBox'

export type {VideoProps}

/** Plays a video once, from its beginning. */
export function VideoBox({uri, onVideoEnd}: VideoProps) {
  // Without a press before it, browsers play no sound.
  const play = (video: HTMLVideoElement) =>
    video.play().catch(() => {
      video.muted = true
      video.play().catch(console.log)
    })
  return (
    <video
      src={uri}
      playsInline
      onLoadedData={({currentTarget}) => void play(currentTarget)}
      onEnded={onVideoEnd}
      style={{position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'contain'}}
    />
  )
}
