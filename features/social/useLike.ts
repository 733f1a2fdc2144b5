import {useRef} from 'react'

import {useRecordState} from './useRecordState'

type Like = {like: boolean; likes: number}

/** A like that shows at the touch, and is taken back if the server refuses it. `record` is what the list holds. */
export const useLike = (record: object, given: Like, send: (like: boolean) => Promise<boolean | undefined>) => {
  const [shown, show] = useRecordState(record, 'like', given)
  const isRunning = useRef(false)

  const toggle = async () => {
    if (isRunning.current) return
    isRunning.current = true
    show({like: !shown.like, likes: Math.max(0, shown.likes + (shown.like ? -1 : 1))})
    const isDone = await send(!shown.like)
    isRunning.current = false
    if (!isDone) show(shown)
  }
  return {...shown, toggle: () => void toggle()}
}
