import {useEffect, useEffectEvent, useRef} from 'react'

import type {ShownList} from '@/ui/lists/shownList'

/** Asks for a list again at each new occasion. The first one comes with the first load; without any it waits. */
export const useRefreshOn = ({refresh}: Pick<ShownList<unknown>, 'refresh'>, occasion?: number) => {
  const seen = useRef(occasion)
  const catchUp = useEffectEvent(() => {
    if (occasion === undefined || occasion === seen.current) return
    seen.current = occasion
    refresh()
  })
  useEffect(() => catchUp(), [occasion])
}
