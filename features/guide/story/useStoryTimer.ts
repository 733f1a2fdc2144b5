import {useEffect, useEffectEvent} from 'react'
import {cancelAnimation, ReduceMotion, useSharedValue, withTiming} from 'react-native-reanimated'

type Options = {
  /** Another one starts the bar over. */
  story: object
  isRunning: boolean
  /** The story's own time in seconds. One without its own takes the whole `usual` time again after each pause. */
  own?: number
  /** In milliseconds. */
  usual: number
  onEnd: () => void
}

/** Fills the bar of the story on show, and tells when it is full. */
export const useStoryTimer = ({story, isRunning, own, usual, onEnd}: Options) => {
  const progress = useSharedValue(0)
  const end = useEffectEvent(onEnd)

  useEffect(() => progress.set(0), [progress, story])
  useEffect(() => {
    if (!isRunning) return
    const left = own ? own * 1000 * (1 - progress.get()) : usual
    // The bar tells the time, also to who wants no animations.
    progress.set(withTiming(1, {duration: left, reduceMotion: ReduceMotion.Never}))
    const timer = setTimeout(end, left)
    return () => {
      clearTimeout(timer)
      cancelAnimation(progress)
    }
  }, [isRunning, own, progress, story, usual])
  return progress
}
