import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'

import {onLateWrite} from '@/api/lateWrites'
import {useChanged} from '@/lib/useChanged'

/**
 * Counts how often the user has come back to this screen, and what is saved late after that. Other screens may have changed
 * what it shows.
 */
export const useReturns = () => {
  const isFocused = useIsFocused()
  const [returns, setReturns] = useState(0)
  useChanged(isFocused, () => {
    if (isFocused) setReturns(returns + 1)
  })
  useEffect(() => {
    if (isFocused) return onLateWrite(() => setReturns(count => count + 1))
  }, [isFocused])
  return returns
}
