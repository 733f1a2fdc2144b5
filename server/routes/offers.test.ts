import {call, tokenOf} from '@/testing/server'

const offer = {item_id: 401, recipient: 'gia', price: 5}

test.each([
  ['an offer is taken', 'presells', offer, 200],
  ['an offer without end is refused', 'presells', {...offer, price: '1e999'}, 422],
  ['an offer of less than nothing is refused', 'presells', {...offer, price: -5}, 422],
  ['more pieces than can be counted are refused', 'cart/items/502/quantity/RESELL', {quantity: 1e308}, 422],
])('%s', async (_, path, body, status) => {
  expect((await call('POST', `api/core/${path}`, body, await tokenOf('kay'))).status).toBe(status)
})
