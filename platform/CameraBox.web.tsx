import {useEffect, useImperativeHandle, useRef, useState} from 'react'

import type {CameraBoxProps, CameraDevice, CameraPosition, Permissions} from './cameraTypes'

const ask = async (wanted: MediaStreamConstraints) => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wanted)
    stream.getTracks().forEach(track => track.stop())
    return 'granted'
  } catch (error) {
    // What isn't there can't be refused. And a browser has no settings that the app could open after a refusal.
    return (error as Error).name === 'NotFoundError' ? 'granted' : 'refused'
  }
}

/** Asks for the camera, then for the microphone. */
export const requestPermissions = async (): Promise<Permissions> => {
  const camera = await ask({video: true})
  return {camera, microphone: await ask({audio: true})}
}

const plain = {
  hasFlash: false,
  minZoom: 1,
  maxZoom: 1,
  canFocus: false,
  canBoostLowLight: false,
  isFast: false,
  hasPhotoHdr: false,
  hasVideoHdr: false,
}

/** A browser takes the other camera where one side has none. */
export const useDevice = (position: CameraPosition): CameraDevice | undefined => {
  const [hasCamera, setHasCamera] = useState(false)
  useEffect(() => {
    void navigator.mediaDevices
      ?.enumerateDevices()
      .then(devices => setHasCamera(devices.some(({kind}) => kind === 'videoinput')))
  }, [])
  return hasCamera ? {...plain, id: position, position} : undefined
}

const photoOf = async (video: HTMLVideoElement) => {
  const canvas = document.createElement('canvas')
  canvas.width = video.videoWidth
  canvas.height = video.videoHeight
  canvas.getContext('2d')?.drawImage(video, 0, 0)
  const blob = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', 0.9))
  if (!blob) throw new Error('No photo was taken.')
  return URL.createObjectURL(blob)
}

/** Records until it is stopped. A busy device hands over the first picture seconds late, and no clip ends before that. */
const recordFrom = (stream: MediaStream) => {
  const recorder = new MediaRecorder(stream)
  const parts: Blob[] = []
  let isWanted = true
  const end = () => {
    if (!isWanted && parts.length && recorder.state === 'recording') recorder.stop()
  }
  const clip = new Promise<string>((resolve, reject) => {
    recorder.ondataavailable = ({data}) => {
      if (data.size) parts.push(data)
      end()
    }
    recorder.onerror = () => reject(new Error('The clip could not be recorded.'))
    recorder.onstop = () => {
      if (parts.length) resolve(URL.createObjectURL(new Blob(parts, {type: recorder.mimeType})))
      else reject(new Error('The camera has stopped before the first picture.'))
    }
    recorder.start(100)
  })
  const stop = () => {
    if (!isWanted || recorder.state !== 'recording') throw new Error('Nothing is being recorded.')
    isWanted = false
    end()
  }
  return {clip, stop}
}

/** What the camera sees, with the way to take it. */
export function CameraBox({
  ref,
  device,
  isActive,
  takesPhotos,
  takesClips,
  hasSound,
  fps,
  onInitialized,
}: CameraBoxProps) {
  const video = useRef<HTMLVideoElement>(null)
  const stream = useRef<MediaStream>(undefined)
  const recording = useRef<ReturnType<typeof recordFrom>>(undefined)
  const {position} = device

  useEffect(() => {
    if (!isActive) return
    let isOver = false
    const facingMode = position === 'front' ? 'user' : 'environment'
    const wanted = {audio: hasSound, video: {facingMode, frameRate: fps, width: 1920, height: 1080}}
    const opening = navigator.mediaDevices.getUserMedia(wanted).then(
      opened => {
        if (!isOver) stream.current = opened
        if (!isOver && video.current) video.current.srcObject = opened
        return opened
      },
      error => console.log(error),
    )
    return () => {
      isOver = true
      void opening.then(opened => opened?.getTracks().forEach(track => track.stop()))
    }
  }, [isActive, position, hasSound, fps])

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      if (!takesPhotos || !video.current) throw new Error('This camera takes clips.')
      return photoOf(video.current)
    },
    record: async () => {
      if (!takesClips || !stream.current) throw new Error('This camera takes photos.')
      recording.current = recordFrom(stream.current)
      return recording.current.clip
    },
    stop: async () => {
      if (!recording.current) throw new Error('Nothing is being recorded.')
      recording.current.stop()
    },
    focus: async () => {},
  }))

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onLoadedData={onInitialized}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        // People know themselves from mirrors.
        transform: position === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  )
}
