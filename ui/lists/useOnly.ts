import {useEffectEvent, useLayoutEffect, useRef} from 'react'

import type {ShownList} from './shownList'

/** Leaves out the rows that don't belong to a screen, where the server sends both in one list. */
export const useOnly = <T>(list: ShownList<T>, belongs: (item: T) => boolean): ShownList<T> => {
  const items = list.items.filter(belongs)
  const all = list.items.length
  const shown = items.length
  const isBusy = list.isLoading || list.isLoadingMore || list.isRefreshing

  // If a page brings no row for this screen, the list is as long as before. The list component then doesn't ask for the
  // next page, so this does.
  const seen = useRef({all: 0, shown: 0})
  const goOn = useEffectEvent(() => {
    if (isBusy) return
    const before = seen.current
    seen.current = {all, shown}
    if (!shown || (all > before.all && shown === before.shown)) list.loadMore()
  })
  useLayoutEffect(() => goOn(), [all, shown, isBusy])

  return {...list, items, isLoading: list.isLoading || (!shown && isBusy)}
}
