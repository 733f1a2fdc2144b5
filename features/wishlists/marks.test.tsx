import {act, renderHook} from '@testing-library/react-native'

import {nextMoment, noteMoment} from '@/api/moments'
import type {ListedItem} from '@/api/records/items'
import {openStore} from '@/store'
import {privateStateReset} from '@/store/root'
import {tellMarks, useMarked} from './marks'

const shop = 'https://shop.example.test/coat'
const coat: ListedItem = {id: 7, type: 'FEED_ITEM', url: shop, wishlist: false}

const starOf = (item: ListedItem) => renderHook(() => useMarked(item)).result.current.wishlist

test('a star stays set when an older answer comes, until a newer one says otherwise or somebody else signs in', () => {
  const older = {...coat}
  const asked = nextMoment()
  act(() => tellMarks({type: 'feed_products', id: 7}, {wishlist: true}))
  noteMoment(older, asked)
  expect(starOf(older)).toBe(true)
  const newer = {...coat}
  noteMoment(newer, nextMoment())
  expect(starOf(newer)).toBe(false)
  act(() => void openStore().dispatch(privateStateReset()))
  expect(starOf(older)).toBe(false)
})

test.each<[string, ListedItem, boolean]>([
  ['the product of a shop by its page, whatever its list calls it', {...coat, type: 'GOOGLE_ITEM', id: 9}, true],
  ['no item with the same number', {id: 7, type: 'ITEM', wishlist: false}, false],
])('a wish from the page of a shop marks %s', (_, item, isMarked) => {
  act(() => tellMarks({type: 'feed_products', id: shop}, {wishlist: true}))
  act(() => tellMarks({type: 'feed_products', id: 7}, {wishlist: true}))
  expect(starOf(item)).toBe(isMarked)
})
