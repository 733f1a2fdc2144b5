import type {Page} from '@/api/records/common'
import type {ListedItem} from '@/api/records/items'
import type {CheckedCollection, WishlistCollection} from '@/api/records/wishlists'
import {call, tokenOf} from '@/testing/server'
import {feedProducts} from '../fixtures/shopping'

test('a price alert that is refused leaves nothing behind', async () => {
  const ada = await tokenOf('ada')
  const add = (below: number) =>
    call('POST', 'api/core/wishlist', {price_alert: 1, targets: [{type: 'items', id: 401, below}]}, ada)
  const alerts = async () => (await call('GET', 'api/core/price-alerts/all', undefined, ada)).data
  expect(await add(0)).toMatchObject({status: 422, data: {errors: {price: ['Please enter a price.']}}})
  expect(await alerts()).toEqual({items: []})
  expect(await add(5)).toMatchObject({status: 200})
  expect(await alerts()).toMatchObject({items: [{below: 5}]})
})

test("guests see others' open wishlists, and a like saves one of them", async () => {
  const ben = await tokenOf('ben')
  const giasLists = async (token?: string) => {
    const {data} = await call('GET', 'api/core/wishlist/collections?page=1&per_page=30&username=gia', undefined, token)
    return (data as Page<WishlistCollection>).items
  }
  const office = async (token?: string) => (await giasLists(token)).find(({id}) => id === 804)
  expect((await giasLists()).map(({collection_name}) => collection_name)).not.toContain('Party')
  expect(await office()).toMatchObject({like: false, likes: 1})
  expect(await office(await tokenOf('ada'))).toMatchObject({like: true, likes: 1})
  await call('POST', 'api/likes/wishlists/804', {}, ben)
  expect(await office(ben)).toMatchObject({like: true, likes: 2})
  await call('POST', 'api/likes/wishlists/804', {}, ben)
  expect(await office(ben)).toMatchObject({like: false, likes: 1})
  expect(await call('GET', 'api/core/wishlist/collections?page=1')).toMatchObject({data: {items: []}})
})

test.each(['PUT', 'DELETE'])("%s on another one's wishlist is a failure that the app hears of", async method => {
  const body = {collection_name: 'Mine now', visibility: 'PRIVATE'}
  const answer = await call(method, 'api/core/wishlist/collections/801', body, await tokenOf('gia'))
  expect(answer).toEqual({status: 404, data: {message: 'This wishlist does not exist.'}})
})

test('a product is the same by its id and by its address, and every mark says what the wishlists hold', async () => {
  const gia = await tokenOf('gia')
  const {url} = feedProducts[0]!
  const id = String(feedProducts[0]!.id)
  const add = (body: object, token = gia) => call('POST', 'api/core/wishlist', body, token)
  const check = async (ref: string) => {
    const {data} = await call('POST', 'api/core/wishlist/check', {type: 'FEED_ITEM', id: ref}, gia)
    const {collections = []} = data as {collections?: CheckedCollection[]}
    return collections.filter(one => one.wishlist_item_id !== null).map(one => one.collection_name)
  }
  const marks = async () => {
    const {data} = await call('POST', `api/core/discover/details/FEED_ITEM/${id}`, {url, simple: true}, gia)
    return (data as {items: ListedItem[]}).items[0]
  }
  // Ada's, which she shares with gia.
  const {data: entry} = await add({collection_id: 801, targets: [{type: 'feed_items', id}]})
  expect(await check(url!)).toEqual(['Summer Picks'])
  expect(await marks()).toMatchObject({wishlist: true, price_alert: false})
  await call('DELETE', `api/core/wishlist/${(entry as {id: number}).id}`, undefined, gia)
  await add({price_alert: true, targets: [{type: 'feed_products', id: url, below_percent: 'any'}]})
  expect(await check(id)).toEqual(['Price Alerts'])
  expect(await marks()).toMatchObject({wishlist: false, price_alert_data: {type: 'PERCENT', below_percent: 'any'}})
})
