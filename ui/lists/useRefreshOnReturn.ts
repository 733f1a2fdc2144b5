import {useEffect, useEffectEvent, useRef} from 'react'

import {useInFront} from '../overlay/inFront'
import type {ShownList} from './shownList'

/** Asks for a list's rows again whenever its screen comes back to the front, since it may have changed elsewhere. */
export const useRefreshOnReturn = <List extends Pick<ShownList<unknown>, 'refresh'>>(list: List): List => {
  const inFront = useInFront()
  const wasAway = useRef(false)
  const comeBack = useEffectEvent(() => {
    if (wasAway.current) list.refresh()
    wasAway.current = false
  })
  useEffect(() => {
    if (inFront) comeBack()
    else wasAway.current = true
  }, [inFront])
  return list
}
