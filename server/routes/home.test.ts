import type {ContentBlock} from '@/api/records/blocks'
import type {BrowseAnswer, BrowseTab, CareEntry} from '@/api/records/home'
import type {ListedItem} from '@/api/records/items'
import {address, call, tokenOf} from '@/testing/server'

const get = async <T>(path: string, token?: string) => (await call('GET', path, undefined, token)).data as T

test.each([
  ['new', '', 23],
  ['new', 'brandId=75', 3],
  ['new', 'color_id=3', 5],
  ['new', 'color_id=5', 4],
  ['new', 'price_to=19.99', 9],
  ['new', 'phrase=coat', 2],
  ['pre-loved', '', 12],
  ['pre-loved', 'phrase=jacket', 5],
  ['pre-loved', 'color_id=,,3,,,,,&type=,,,,,,,', 2],
])('the tab "%s" finds for "%s" %i items', async (tab, query, count) => {
  const ada = await tokenOf('ada')
  const {tabs} = await get<{tabs: BrowseTab[]}>('api/core/discover/tabs', ada)
  const {endpoint} = tabs.find(({id}) => id === tab)!
  expect(endpoint.startsWith(address())).toBe(true)
  const {items, info} = await get<BrowseAnswer>(`${endpoint.slice(address().length + 1)}?per_page=50&${query}`, ada)
  expect([items?.length, info?.total_items]).toEqual([count, count])
  expect(items?.every(({actions}) => actions?.wishlist && actions.price_alert)).toBe(true)
})

test('a condition finds pre-loved pieces in all tabs', async () => {
  expect((await get<BrowseAnswer>('api/core/discover/browse?type=good', await tokenOf('ada'))).info?.total_items).toBe(
    6,
  )
})

test('the care tab has its three options', async () => {
  const {items} = await get<{items: CareEntry[]}>('api/core/second-life', await tokenOf('ada'))
  const titles = items.flatMap(entry => (entry.type === 'ICON' ? [entry.title] : []))
  expect(titles).toEqual(['Resell', 'Donate', 'Upcycle'])
})

test('each group of the second dashboard has its blocks', async () => {
  const {blocks} = await get<{blocks: ContentBlock[]}>('api/core/home/feed', await tokenOf('ada'))
  const groups = new Set(blocks.map(({meta_data}) => meta_data?.group_block_type_name))
  expect([...groups]).toEqual(['', 'shop', 'my wardrobe', 'not wanted'])
})

test('a row without pages goes on until it ends, then starts over', async () => {
  const ada = await tokenOf('ada')
  const more = async () => (await get<{items: ListedItem[]}>('api/core/home/more/shopping', ada)).items[0]?.id
  const first = await more()
  const rest = [await more(), await more(), await more()]
  expect(new Set([first, ...rest]).size).toBe(4)
  expect([await more(), await more()]).toEqual([undefined, first])
})
