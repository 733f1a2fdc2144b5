import {useEffect, useEffectEvent, useRef} from 'react'

import type {CameraHandle, Flash} from '@/platform/cameraTypes'

const shortest = 200
const longest = 10

export type MediaKind = 'photo' | 'video'
type Options = {
  camera: () => CameraHandle | null
  flash: Flash
  /** The camera runs. */
  enabled: boolean
  onMediaCaptured: (path: string, kind: MediaKind) => void
  /** Hears the seconds of a clip while it is recorded; 0 in the end. */
  setRecordTime: (seconds: number) => void
}

/** A short press takes a photo, a longer one records a clip until it ends, or for ten seconds. */
export const useCapture = ({camera, flash, enabled, onMediaCaptured, setRecordTime}: Options) => {
  const pressedAt = useRef<number>(undefined)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)

  const stopTimer = () => {
    if (timer.current === undefined) return
    clearInterval(timer.current)
    timer.current = undefined
    setRecordTime(0)
  }
  const stopRecording = () => {
    stopTimer()
    camera()?.stop().catch(console.log)
  }
  const startRecording = () => {
    let seconds = 0
    setRecordTime(0)
    const mine = setInterval(() => {
      seconds += 1
      setRecordTime(seconds)
      if (seconds !== longest) return
      pressedAt.current = undefined
      stopRecording()
    }, 1000)
    timer.current = mine
    camera()
      ?.record(flash)
      .then(path => onMediaCaptured(path, 'video'), console.log)
      .finally(() => {
        if (timer.current === mine) stopTimer()
      })
  }
  const takePhoto = () =>
    camera()
      ?.takePhoto(flash)
      .then(path => onMediaCaptured(path, 'photo'), console.log)

  // A camera that stops, or goes, ends what it records.
  const interrupt = useEffectEvent(() => {
    pressedAt.current = undefined
    if (timer.current !== undefined) stopRecording()
  })
  useEffect(() => {
    if (enabled) return () => interrupt()
  }, [enabled])

  return {
    press: () => {
      const now = Date.now()
      pressedAt.current = now
      setTimeout(() => {
        if (pressedAt.current === now) startRecording()
      }, shortest)
    },
    release: () => {
      if (pressedAt.current === undefined) return
      const time = Date.now() - pressedAt.current
      pressedAt.current = undefined
      if (time < shortest) void takePhoto()
      else stopRecording()
    },
    isHeld: () => pressedAt.current !== undefined,
  }
}
