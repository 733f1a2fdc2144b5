import {useEffect, useReducer} from 'react'
import {flushSync} from 'react-dom'
import {View} from 'react-native'

import type {Props} from './PressGuard'

/** Keeps some presses from the page. The browser counts those that follow each other in one place. */
export function PressGuard({ignores, ...view}: Props) {
  const [, update] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    const filter = (event: MouseEvent) => {
      // React tells a button that it is free some time after it looks so, and with any update at once.
      flushSync(update)
      if (!ignores(event.detail > 1)) return
      event.stopPropagation()
      event.preventDefault()
    }
    addEventListener('click', filter, true)
    return () => removeEventListener('click', filter, true)
  }, [ignores])
  return <View {...view} />
}
