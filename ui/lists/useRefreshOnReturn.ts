import {useEffect, useEffectEvent, useRef} from 'react'

import {onLateWrite} from '@/api/lateWrites'
import {useInFront} from '../overlay/inFront'
import type {ShownList} from './shownList'

/**
 * Asks for a list again whenever its screen comes back to the front, since it may have changed elsewhere, and when a change
 * is saved that was still on its way then.
 */
export const useRefreshOnReturn = <List extends Pick<ShownList<unknown>, 'refresh'>>(list: List): List => {
  const inFront = useInFront()
  const wasAway = useRef(false)
  const comeBack = useEffectEvent(() => {
    if (wasAway.current) list.refresh()
    wasAway.current = false
  })
  const catchUp = useEffectEvent(() => list.refresh())
  useEffect(() => {
    if (inFront) comeBack()
    else wasAway.current = true
  }, [inFront])
  useEffect(() => {
    if (inFront) return onLateWrite(() => catchUp())
  }, [inFront])
  return list
}
