import {useState} from 'react'

import {useChanged} from './useChanged'

/** How often the value has become another one. As a `key` it begins anew what stands below it. */
export const useChangeCount = (value: unknown) => {
  const [count, setCount] = useState(0)
  useChanged(value, () => setCount(count + 1))
  return count
}
