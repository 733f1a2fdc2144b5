import {useState} from 'react'

import {useSettled} from '@/lib/useSettled'

/**
 * What to search for while somebody types. One or two characters leave the last search as it is; an emptied field ends it
 * after a longer pause.
 */
export const useSearched = (typed: string) => {
  const text = typed.trim()
  const settled = useSettled(text, text ? 400 : 700)
  const [phrase, setPhrase] = useState('')
  const isPhrase = !text || text.length > 2
  if (settled === text && isPhrase && phrase !== text) setPhrase(text)
  return {
    phrase,
    /** Nothing has been typed since. */
    isCurrent: phrase === text,
    forget: () => setPhrase(''),
  }
}
