import {useEffect} from 'react'
import {View} from 'react-native'

import type {Props} from './PressGuard'

/** Keeps some presses from the page. The browser counts those that follow each other in one place. */
export function PressGuard({ignores, ...view}: Props) {
  useEffect(() => {
    const filter = (event: MouseEvent) => {
      if (!ignores(event.detail > 1)) return
      event.stopPropagation()
      event.preventDefault()
    }
    addEventListener('click', filter, true)
    return () => removeEventListener('click', filter, true)
  }, [ignores])
  return <View {...view} />
}
