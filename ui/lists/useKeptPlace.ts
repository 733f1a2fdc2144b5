import type {FlashListRef} from '@shopify/flash-list'
import {useLayoutEffect, useRef, type RefObject} from 'react'

/** A row in view, and how far below the upper edge it begins. */
type Seen = {key: string; index: number; below: number}

/**
 * Rows that come or go further up would move those in view. The list follows these, unless it stands at its top, where
 * people look for what is new. Without `keyOf` it stays where it is.
 */
export const useKeptPlace = <T>(
  grid: RefObject<FlashListRef<T> | null>,
  data: readonly T[],
  keyOf?: (item: T, index: number) => string,
) => {
  const seen = useRef<Seen[]>([])
  useLayoutEffect(() => {
    const list = grid.current
    if (!list || !keyOf) return undefined
    const indexOf = ({key}: Seen) => data.findIndex((item, index) => keyOf(item, index) === key)
    const kept = seen.current.find(one => indexOf(one) >= 0)
    const layout = kept && indexOf(kept) !== kept.index && list.getLayout(indexOf(kept))
    if (layout) list.scrollToOffset({offset: layout.y - kept.below, animated: false, skipFirstItemOffset: false})

    return () => {
      const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset()
      const {startIndex, endIndex} = top > 0 ? list.computeVisibleIndices() : {startIndex: 0, endIndex: -1}
      seen.current = data.slice(startIndex, endIndex + 1).map((item, at) => {
        const index = startIndex + at
        return {key: keyOf(item, index), index, below: (list.getLayout(index)?.y ?? top) - top}
      })
    }
  }, [grid, data, keyOf])
}
