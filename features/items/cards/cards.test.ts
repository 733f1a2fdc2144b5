import type {ListedItem} from '@/api/records/items'
import {priceText} from '@/lib/price'
import {authorOf, priceOf} from './author'
import {behindHeader, behindPicture} from './destination'

const feed_owner = {url: 'https://shop.example.test/1', username: 'Northline'}
const link = {screen: 'MainScreen', params: {tab: 'new'}, path: 'https://made.example.test'}
const shop = {shop: feed_owner.url, isWholeProduct: true}

test.each<[string, Partial<ListedItem>, boolean, object, object | undefined]>([
  ['a shop', {feed_owner, link, seller: {username: 'ada'}}, false, shop, shop],
  ['a screen', {link}, false, {screen: link.screen, params: link.params}, undefined],
  ['its own page', {seller: {username: '@copperlane'}}, false, {productId: 1}, {username: 'copperlane'}],
  ['what a partner makes', {feed_owner, link}, true, {shop: link.path}, {isWholeProduct: false}],
])('a tap leads to %s', (_, product, isUpcycle, picture, header) => {
  expect(behindPicture({id: 1, ...product}, isUpcycle)).toMatchObject(picture)
  const name = behindHeader({id: 1, ...product}, isUpcycle)
  if (header) expect(name).toMatchObject(header)
  else expect(name).toBeUndefined()
})

test.each<[Partial<ListedItem>, string]>([
  [{price: 20, statuses: {swap: 1}}, ''],
  [{price: 20, actual_price: 15, actual_currency: 'GBP', statuses: {swap: 1}}, '£15'],
  [{price: 20, statuses: {swap: 0}}, '20'],
  [{price: 0}, ''],
])('%j costs "%s"', (product, text) => {
  const {amount, currency} = priceOf({id: 1, ...product})
  expect(priceText(amount, currency)).toBe(text)
})

test.each<[Partial<ListedItem>, string]>([
  [{type: 'ITEM', name: 'Coat', seller: {username: 'ada'}}, 'Coat'],
  [{seller: {username: 'twelveletter'}, charity: {id: 1, username: 'harbour'}}, 'twelvelett... for harbour'],
  [{seller: {username: 'tenletters'}, charity: {id: 1, username: 'harbour'}}, 'tenletters for harbour'],
  [{feed_owner}, 'Northline'],
])('%j is by "%s"', (product, name) => {
  expect(authorOf({id: 1, ...product}).authorName).toBe(name)
})
