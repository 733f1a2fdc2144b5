import {readMessage} from './messages'

const url = 'https://shop.example.test/1'
const socks = {name: 'Socks', url, price: 6, currency: 'GBP'}
const line = (name: string | null, id: number) => expect.objectContaining({name, id, selected: true})

test.each([
  ['no JSON', 'hello', {}],
  ['no record', '[1]', {}],
  ['a thing that is sold', {itemNotActive: true, type: 'SOLD'}, {gone: 'SOLD'}],
  ['an end that nobody knows', {itemNotActive: true, type: 'LOST'}, {}],
  ['a thing that is there, which clears no product', {itemNotActive: false, type: null, product: null}, {}],
  ['no product', {product: null}, {product: null}],
  ['a product', {productViewChecker: true, product: {url, title: 'Coat'}}, {product: {url, title: 'Coat'}}],
  ['a product without its page', {productViewChecker: true, product: {title: 'Coat'}}, {}],
  ['a product that would run a script', {productViewChecker: true, product: {url: 'javascript:alert(1)'}}, {}],
  ['fields that are no text', {productViewChecker: true, product: {url, title: {}, image: 'data:x'}}, {product: {url}}],
  [
    'a basket, each name once and where it stood',
    {page: 'cart', productsInCart: [socks, {name: 'Hat'}, socks, {}, 7]},
    {cart: [line('Socks', 0), line('Hat', 1), line(null, 3)]},
  ],
  ['a basket without its list', {page: 'checkout'}, {}],
])('%s is read as such', (_, data, message) => {
  expect(readMessage(typeof data === 'string' ? data : JSON.stringify(data))).toEqual(message)
})

test('a page can send no more than a hundred products', () => {
  const productsInCart = Array.from({length: 500}, (_, name) => ({name}))
  expect(readMessage(JSON.stringify({page: 'cart', productsInCart})).cart).toHaveLength(100)
})
