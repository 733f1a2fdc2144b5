import {useEffect, useEffectEvent} from 'react'

import type {PageInfo} from '@/api/records/common'

/** Tells whoever shows a list how many records the server has for it, each time it says another number. */
export const useTellCount = (answer: {info?: PageInfo} | object | undefined, tell?: (count: number) => void) => {
  const total = answer && 'info' in answer ? answer.info?.total_items : undefined
  const pass = useEffectEvent((count: number) => tell?.(count))
  useEffect(() => {
    if (total !== undefined) pass(total)
  }, [total])
}
