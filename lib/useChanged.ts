import {useState} from 'react'

/**
 * Calls `react`, with the value before, whenever the value is another one than in the last render: state that follows it is
 * right before anything is drawn. React may throw that render away, so `react` only sets states of the same component.
 */
export const useChanged = <T>(value: T, react: (before: T) => void) => {
  const [last, setLast] = useState(() => value)
  if (Object.is(value, last)) return
  setLast(() => value)
  react(last)
}
