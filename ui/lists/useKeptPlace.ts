import type {FlashListRef} from '@shopify/flash-list'
import {useEffect, useLayoutEffect, useRef, type RefObject} from 'react'

/** A row in view, and how far below the upper edge it begins. */
type Seen = {key: string; index: number; below: number}

/** No way up to the top takes longer, in milliseconds. */
const longestWay = 1000

/**
 * Rows that come or go further up would move those in view. The list follows these, unless it stands at its top, where
 * people look for what is new, or goes there since `scrollToTop` has changed. Without `keyOf` it stays where it is.
 */
export const useKeptPlace = <T>(
  grid: RefObject<FlashListRef<T> | null>,
  data: readonly T[],
  keyOf?: (item: T, index: number) => string,
  scrollToTop?: number,
) => {
  const wentUp = useRef(0)
  useEffect(() => {
    wentUp.current = Date.now()
  }, [scrollToTop])
  const seen = useRef<Seen[]>([])
  useLayoutEffect(() => {
    const list = grid.current
    if (!list || !keyOf) return undefined
    const keys = data.map(keyOf)
    const left = seen.current.filter(({key}) => keys.includes(key))
    const [first] = left
    const moved = first ? keys.indexOf(first.key) - first.index : 0
    // Where rows come in another order, one of them may now stand far away.
    const isTogether = left.every(({key, index}) => keys[index + moved] === key)
    const isOnTheWayUp = Date.now() - wentUp.current < longestWay
    const layout = first && moved && isTogether && !isOnTheWayUp && list.getLayout(first.index + moved)
    if (layout) list.scrollToOffset({offset: layout.y - first.below, animated: false, skipFirstItemOffset: false})

    return () => {
      const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset()
      const {startIndex, endIndex} = top > 0 ? list.computeVisibleIndices() : {startIndex: 0, endIndex: -1}
      seen.current = keys.slice(startIndex, endIndex + 1).map((key, at) => {
        const index = startIndex + at
        return {key, index, below: (list.getLayout(index)?.y ?? top) - top}
      })
    }
  }, [grid, data, keyOf])
}
