import {getDomain, saveBody, type Met} from './saved'

test.each([
  ['HTTPS://shop.example.test/a/b', 'shop.example.test'],
  ['http://shop.example.test?a=1', 'shop.example.test'],
  ['shop.example.test/a', null],
  [undefined, null],
])('the domain of %s is %s', (url, domain) => expect(getDomain(url)).toBe(domain))

const url = 'https://shop.example.test/1'
const opened = {url, id: 7, fromTestScreen: false}
const first = {kind: 'address', url, isFirst: true} as const

test.each<[string, Met, Parameters<typeof saveBody>[1], object]>([
  ['the opened address of a known product', first, opened, {products: [{url}], cart: 0, js_product_view: 0}],
  ['an address without a product', first, {...opened, id: undefined}, {products: [{url}], cart: 0}],
  ['a later page', {...first, url: `${url}/2`}, opened, {products: [{url: `${url}/2`}], cart: 0}],
  ['a basket', {kind: 'cart', products: []}, opened, {products: [], cart: 1}],
  [
    'what another shop sells',
    {kind: 'product', product: {url: 'https://other.example.test', title: 'Hat', priceNormal: 9}},
    opened,
    {products: [{url: 'https://other.example.test', name: 'Hat', price: 9}], cart: 0},
  ],
])('%s is filed under the shop that was opened', (_, met, from, body) => {
  expect(saveBody(met, from, 5)).toEqual({...body, session_action_id: 5, domain: 'shop.example.test'})
})
