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

test.each(['PUT', 'DELETE'])("%s on another one's wishlist is a failure that the app hears of", async method => {
  const body = {collection_name: 'Mine now', visibility: 'PRIVATE'}
  const answer = await call(method, 'api/core/wishlist/collections/801', body, await tokenOf('gia'))
  expect(answer).toEqual({status: 404, data: {message: 'This wishlist does not exist.'}})
})
