import type {Page} from '@/api/records/common'
import type {WishlistCollection} from '@/api/records/wishlists'
import {call, tokenOf} from '@/testing/server'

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
