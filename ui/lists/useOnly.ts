import {useEffectEvent, useLayoutEffect, useRef} from 'react'

import type {ShownList} from './shownList'

/** Those rows of a list that belong to a screen, where the server sends them among others. */
export const useOnly = <T>(list: ShownList<T>, belongs: (item: T) => boolean): ShownList<T> => {
  const items = list.items.filter(belongs)
  const all = list.items.length
  const shown = items.length
  const isBusy = list.isLoading || list.isLoadingMore || list.isRefreshing

  // A page may bring none of them. The end of the list doesn't move then, and nobody is told of it.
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
