import {useEffect, useRef} from 'react'

/**
 * Searches for what is typed once it has three characters and has rested for a moment. Another `occasion` calls off what
 * still waits.
 */
export const useSearchPause = (search: (text: string) => void, occasion?: unknown) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [occasion])
  return (text: string) => {
    clearTimeout(timer.current)
    if (text.length > 2) timer.current = setTimeout(() => search(text), 700)
  }
}
