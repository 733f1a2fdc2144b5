import {call, tokenOf} from '@/testing/server'

const ask = async (member: string, path: string) => call('GET', `api/core/${path}`, undefined, await tokenOf(member))

test("kay's cart comes in the parcels of its sellers", async () => {
  const {data} = await ask('kay', 'cart')
  expect(data).toMatchObject({
    items: [
      {user: {username: 'mia'}, items: [{id: 501}, {id: 502, max_quantity: -1}], sub_total: '28.00'},
      {user: {username: 'vesk'}, items: [{id: 503, charity: {name: 'Harbour Trust'}}]},
    ],
    totals: {sub_total: '33.00', shipping: '7.00', buyer_protection: '1.20', payment_fee: 0, total: '41.20'},
    carriers: [{type: 'ADDRESS'}, {type: 'POINT'}, {type: 'COLLECT'}],
  })
})

test.each([
  ['a chosen carrier changes the totals alone', 'kay', 'cart?carrier_id=3&payment_method_id=3', {shipping: 0}],
  ['one house item needs no protection', 'leo', 'cart?carrier_id=2&payment_method_id=2', {total: '20.50'}],
])('%s', async (_, member, path, totals) => {
  expect((await ask(member, path)).data).toEqual({totals: expect.objectContaining(totals) as object})
})

test.each([
  ['the default address comes first', 'kay', 'addresses', {addresses: [{city_name: 'York', default: true}, {id: 2}]}],
  ['leo has none', 'leo', 'addresses', {addresses: []}],
  ['saved cards', 'ivy', 'payments/cards', [{name: '4242'}, {name: '0002'}]],
  ['the last page of payments', 'kay', 'payments/transactions?page=2&per_page=30', {info: {page_count: 5}}],
  ['what a payment paid', 'ada', 'payments/7501/orders', {items: [{id: 501}]}],
])('%s', async (_, member, path, expected) => expect((await ask(member, path)).data).toMatchObject(expected))

test.each([
  ['a town', 'York', 5],
  ['a postcode', 'LS1 5AB', 5],
  ['an address', '3 Park Row, Leeds', 5],
  ['a town without points', 'Bristol', 0],
])('points near %s', async (_, phrase, count) => {
  const path = `carriers/2/points?phrase=${encodeURIComponent(phrase)}&radius=10&unit=km&limit=5`
  expect(((await ask('kay', path)).data as {points: object[]}).points).toHaveLength(count)
})

test.each([
  ["another one's address", 'leo', 'addresses/1'],
  ["points near another one's address", 'leo', 'carriers/2/points/near/1'],
  ["another one's payment", 'tom', 'payments/7501/orders'],
  ['an unknown carrier', 'kay', 'payments/methods/9'],
])('%s is not there', async (_, member, path) => expect((await ask(member, path)).status).toBe(404))
