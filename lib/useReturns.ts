import {useIsFocused} from '@react-navigation/native'
import {useState} from 'react'

/** Counts how often the user has come back to this screen. Other screens may have changed what it shows. */
export const useReturns = () => {
  const isFocused = useIsFocused()
  const [wasFocused, setWasFocused] = useState(isFocused)
  const [returns, setReturns] = useState(0)
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused)
    if (isFocused) setReturns(returns + 1)
  }
  return returns
}
