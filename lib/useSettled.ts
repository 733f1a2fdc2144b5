import {useEffect, useState} from 'react'

/** The value once it has rested for that many milliseconds. */
export const useSettled = <T>(value: T, time: number) => {
  const [settled, setSettled] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), time)
    return () => clearTimeout(timer)
  }, [value, time])
  return settled
}
