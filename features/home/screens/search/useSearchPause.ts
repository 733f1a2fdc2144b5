import {useEffect, useRef} from 'react'

/** Searches for what is typed once it has three characters and has rested for a moment. */
export const useSearchPause = (search: (text: string) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (text: string) => {
    clearTimeout(timer.current)
    if (text.length > 2) timer.current = setTimeout(() => search(text), 700)
  }
}
