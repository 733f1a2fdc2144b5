import {useRef, useState} from 'react'

import type {WishlistCollection} from '@/api/records/wishlists'
import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'

const perPage = 10

type Change = (change: (lists: readonly WishlistCollection[]) => readonly WishlistCollection[]) => void

/** The first items of a wishlist come with the list of wishlists; this brings the others as one scrolls. */
export const useMoreItems = (setItems: Change) => {
  const {api, send} = useServer()
  const running = useRef(new Set<Id>())
  const [loading, setLoading] = useState<readonly Id[]>([])

  const load = async ({id, items = [], items_count}: WishlistCollection) => {
    if (items.length >= items_count || running.current.has(id)) return
    running.current.add(id)
    setLoading([...running.current])
    // A page that was held in part comes again, so that a removal leaves no hole.
    const page = Math.floor(items.length / perPage) + 1
    const answer = await send('GET', api.wishlistCollectionItems(id, page), {version: '6.7'})
    running.current.delete(id)
    setLoading([...running.current])
    if (!answer.ok) return
    setItems(lists =>
      lists.map(list => {
        if (list.id !== id) return list
        const held = list.items ?? []
        const known = new Set(held.map(one => one.id))
        const more = answer.data.items.filter(one => !known.has(one.id))
        // Others may have taken some out meanwhile.
        return more.length ? {...list, items: [...held, ...more]} : {...list, items_count: held.length}
      }),
    )
  }
  return {isLoading: (id: Id) => loading.includes(id), load}
}
