import type {ProductDetails, ProductLookup, ReturnsBrand} from '@/api/records/shops'
import {shelves} from '@/server/fixtures/shelves'
import {address, call, tokenOf} from '@/testing/server'

test.each([
  ['', 6, 2],
  ['?phrase=no', 1, 1],
  ['?phrase=zz', 0, 0],
])('returns%s finds %i brands, %i of them in the wardrobe', async (query, count, own) => {
  const {data} = await call('GET', `api/returns/brands${query}`, undefined, await tokenOf('ada'))
  const {items} = data as {items: ReturnsBrand[]}
  expect(items).toHaveLength(count)
  expect(items.filter(({wardrobe}) => wardrobe)).toHaveLength(own)
})

test('pages of partners carry whole addresses', async () => {
  const {data} = await call('GET', 'api/tests/urls', undefined, await tokenOf('ada'))
  expect(data).toContain(`${address()}/shops/northline/coat`)
  expect((await fetch(`${address()}/outside/new-return`)).status).toBe(200)
})

const coat = '/shops/northline/coat'
const details = async (url: string, simple: boolean, token?: string) => {
  const path = 'api/core/discover/details/FEED_ITEM/7101'
  return ((await call('POST', path, {url: address() + url, simple}, token)).data as ProductDetails).items!
}

test('a product of a shop comes with its colours, and with what the member wants of it', async () => {
  const ada = await tokenOf('ada')
  expect(await details(coat, true)).toMatchObject([
    {price: 120, sale_price: 95, sizes: ['S', 'M', 'L'], wishlist: false},
  ])
  const colours = await details(coat, false, ada)
  expect(colours.map(({color, main}) => [color, main])).toEqual([
    ['Black', true],
    ['Black', true],
    ['Green', false],
    [undefined, false],
    [undefined, false],
  ])
  expect(colours[0]).toMatchObject({wishlist: true})
  const green = colours[2]!
  expect(green).toMatchObject({variants_missing_info: true})
  expect(green.price).toBeUndefined()
  const loaded = await details(green.link!.replace(address(), ''), false, ada)
  expect(loaded.find(({main}) => main)).toMatchObject({color: 'Green', price: 120, wishlist: false})
})

test('the shop browser above another page gets the same, for an empty form', async () => {
  const ask = async (method: string, simple: boolean, body?: FormData) => {
    const url = encodeURIComponent(address() + coat)
    const answer = await fetch(`${address()}/api/products/cart/FEED_ITEM?id=7101&url=${url}&simple=${simple}`, {
      method,
      body,
    })
    return ((await answer.json()) as ProductDetails).items
  }
  expect(await ask('GET', true)).toEqual(await details(coat, true))
  expect(await ask('POST', false, new FormData())).toEqual(await details(coat, false))
})

test.each([
  [coat, 200, 'Northline'],
  ['/shops/northline/scarf', 200, 'Harbour'],
  ['/shops/northline/cart', 404, undefined],
])('the look-up of %s answers %i', async (path, status, brand) => {
  const answer = await call('GET', `api/products/search?url=${encodeURIComponent(address() + path)}`)
  expect([answer.status, (answer.data as ProductLookup).brand?.name]).toEqual([status, brand])
})

test('every product that is for sale has a page', async () => {
  const paths = [...shelves.keys(), '/shops/northline/cart', '/shops/harbour/home']
  const answers = await Promise.all(paths.map(async path => (await fetch(address() + path)).status))
  expect(new Set(answers)).toEqual(new Set([200]))
})
