import {useEffect, useEffectEvent, useState} from 'react'

import {appPlatform, appVersion} from '@/platform/device'
import {useAppDispatch, useAppSelector} from '@/store'
import {getWallPosts} from '@/store/wallPosts'
import {useRequestInto} from './useRequestInto'

const perPage = 15
const pause = 2000

/** The wall posts of whoever is signed in. */
export const useOwnPosts = () => {
  const dispatch = useAppDispatch()
  const posts = useAppSelector(state => state.wallPosts)
  const request = useRequestInto(posts)
  const [gate, setGate] = useState<'open' | 'held' | 'wanted'>('open')

  const items = posts.items ?? []
  const {current_page, total_pages} = posts.info
  const ask = (page: number) => {
    request.begin(page)
    dispatch(getWallPosts(appPlatform, appVersion, page, perPage))
  }
  const askForNext = () => {
    if (!request.isRunning && !request.hasFailed && current_page < total_pages) ask(current_page + 1)
    setGate('held')
  }

  // Who came to the end while the gate was held still stands there, and the list won't tell of it again.
  const release = useEffectEvent(() => (gate === 'wanted' ? askForNext() : setGate('open')))
  useEffect(() => {
    if (gate === 'open') return
    const timer = setTimeout(() => release(), pause)
    return () => clearTimeout(timer)
  }, [gate])

  return {
    items,
    isLoading: !items.length && (request.isRunning || !posts.items) && !request.hasFailed,
    isLoadingMore: !!items.length && request.isRunning && request.page > 1,
    isRefreshing: !!items.length && request.isRunning && request.page === 1,
    hasFailed: request.hasFailed,
    /** Asks for the first page; unless forced, only where there is none. */
    load: (isForced?: boolean) => {
      if (isForced || (!items.length && !request.isRunning)) ask(1)
    },
    /** For the end of the list: asks for one page at most in two seconds. */
    loadMore: () => (gate === 'open' ? askForNext() : setGate('wanted')),
    /** Asks once more for the page that failed. */
    retry: () => ask(items.length ? request.page : 1),
  }
}
export type OwnPosts = ReturnType<typeof useOwnPosts>
