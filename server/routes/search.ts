import {randomUUID} from 'node:crypto'

import type {ListedItem} from '@/api/records/items'
import {data} from '../data'
import {brands} from '../fixtures/dictionaries'
import {newItems} from '../fixtures/discover'
import {tileBlocks} from '../fixtures/search'
import {page} from '../page'
import {follows, rowOf} from '../people'
import {onOpen} from '../router'
import {offerFor} from '../wardrobe'

const discovered = (all: ListedItem[], query: URLSearchParams) => {
  const brand = query.get('brand_id')
  const items = brand ? all.filter(({brand_id}) => String(brand_id) === brand) : all
  return {items, count: items.length, session_id: randomUUID()}
}

onOpen('discoverNewItems', {GET: ({query}) => discovered(newItems, query)})
onOpen('discoverSecondHandItems', {
  GET: ({query, me}) => {
    const offers = data.items.filter(
      ({ownerId, statuses, sold, brand}) =>
        ownerId !== me?.id && statuses?.resell && !sold && brand?.name !== 'Northline',
    )
    return discovered(
      offers.slice(0, 9).map(item => offerFor(me, item)),
      query,
    )
  },
})
onOpen('topBrands', {GET: () => ({items: brands.slice(0, 24)})})
onOpen('discoverTopUsers', {
  GET: ({me}) => ({
    items: data.members
      .filter(({id}) => id !== me?.id)
      .map(member => ({...rowOf(member), following: !!me && follows(me.id, member.id)}))
      .sort((one, other) => other.wardrobe - one.wardrobe)
      .slice(0, 10),
  }),
})
onOpen('getFoundHistories', {GET: () => ({items: [], session_id: randomUUID()})})
onOpen('searchBlocks', {
  GET: ({query}) => page(tileBlocks, new URLSearchParams({page: query.get('page') ?? '1', per_page: '4'})),
})
