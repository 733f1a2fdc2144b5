import {useRef} from 'react'

/**
 * Drops late answers: `latest(promise)` gives the value, or undefined when a newer call has begun since then.
 */
export const useLatest = () => {
  const calls = useRef(0)
  return async <T>(answer: Promise<T>): Promise<T | undefined> => {
    const call = ++calls.current
    const value = await answer
    return call === calls.current ? value : undefined
  }
}
