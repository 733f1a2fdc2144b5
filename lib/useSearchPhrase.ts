import {useEffect, useState} from 'react'

/** What to search for: the typed text once it has three characters and has rested for 700 ms, else nothing. */
export const useSearchPhrase = (typed: string) => {
  const [phrase, setPhrase] = useState('')
  const text = typed.trim()
  const next = text.length < 3 ? '' : text
  useEffect(() => {
    const timer = setTimeout(() => setPhrase(next), next ? 700 : 0)
    return () => clearTimeout(timer)
  }, [next])
  return next && phrase
}
