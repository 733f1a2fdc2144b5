import type {ContentBlock} from '@/api/records/blocks'
import type {HomeTile} from '@/api/records/home'
import {chosenFirst} from './chosenFirst'
import {headerLink, inGroup, withList} from './shownBlocks'
import {wantedCount, wantedEvent} from './wanted'

const block = (id: number, block_type_name: string, group_block_type_name: string): ContentBlock => ({
  id,
  meta_data: {block_type_name, group_block_type_name},
  items: ['own'],
})
const blocks = [
  block(1, 'NEW_HOME_SEARCH', 'mine'),
  block(2, 'NEW_HOME_OPTIONS_CAROUSEL', ''),
  block(3, 'NEW_HOME_SHOPPING', 'shop'),
  block(4, 'NEW_HOME_MARKETPLACE', 'shop'),
]

test.each([
  ['all blocks until an option is chosen', undefined, [1, 2, 3, 4]],
  ['one group, with the way to the others', 'shop', [2, 3, 4]],
  ['the options alone for a group without blocks', 'other', [2]],
])('shows %s', (_, group, ids) => expect(inGroup(blocks, group).map(({id}) => id)).toEqual(ids))

test.each([
  ['takes the place of its items', {NEW_HOME_SHOPPING: ['loaded']}, ['loaded']],
  ['leaves them when it is empty', {NEW_HOME_SHOPPING: []}, ['own']],
  ['is not that of another block', {NEW_HOME_MARKETPLACE: ['loaded']}, ['own']],
])('a list that was loaded for a block %s', (_, lists, items) =>
  expect(withList(blocks[2]!, lists).items).toEqual(items),
)

test.each([
  ['a screen', {screen: 'HomeScreen'}, 'INSIDE'],
  ['an outside page', {path: 'https://shop.example.test'}, 'EXTERNAL'],
])('a header leads to %s', (_, link, type) => expect(headerLink({meta_data: {link}})).toEqual({link, link_type: type}))

test.each([
  ['the last', 'c', ['c', 'a', 'b']],
  ['the first', 'a', ['a', 'b', 'c']],
])('%s of several groups comes to the front', (_, chosen, ids) =>
  expect(chosenFirst(['a', 'b', 'c'], chosen)).toEqual(ids),
)
test('only one of two equal groups moves', () => expect(chosenFirst(['a', 'b', 'a'], 'a')).toEqual(['a', 'b', 'a']))

const wishlist: HomeTile = {items_count: 7, link: {params: {priceAlertAsc: true}}}
test.each([
  ['a counter of 0 is one', wishlist, {wishlist: 0, price_alert: 3}, {count: 0, unit: ' items'}],
  ['a missing counter falls back to that of the tile', {items_count: 7}, {wishlist: 2}, {count: 7, unit: ' alerts'}],
  ['nothing is known', {}, null, {count: 0, unit: ' alerts'}],
  ['a single thing', wishlist, {wishlist: 1}, {count: 1, unit: ' item'}],
])('what is waited for: %s', (_, tile, user, shown) => expect(wantedCount(tile, user)).toEqual(shown))

test.each([
  ['My Price Alerts', 'open_my_price_alerts'],
  [undefined, 'dashboard_category'],
])('a tile called %s logs %s', (key, event) => expect(wantedEvent({key})).toBe(event))
