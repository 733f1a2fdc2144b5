import {useRef, useState} from 'react'

/** Keeps a second press from doing the same again: while an action runs, `run` ignores the next one. */
export const useOneAtATime = () => {
  const isBusy = useRef(false)
  const [isRunning, setRunning] = useState(false)
  const set = (busy: boolean) => {
    isBusy.current = busy
    setRunning(busy)
  }
  const run = (action: () => Promise<unknown>) => {
    if (isBusy.current) return
    set(true)
    void action().finally(() => set(false))
  }
  return {isRunning, run}
}
