import type {ListedItem} from '@/api/records/items'
import {shoppingProduct} from './shoppingProduct'

const shop = {url: 'https://shop.test/1'}

test.each<[string, Partial<ListedItem>, Partial<ListedItem>]>([
  ['only a sale price', {price: 0, sale_price: 12}, {price: 12, actual_price: 12}],
  ['both prices', {price: 20, sale_price: 15}, {price: 20, actual_price: 15}],
  [
    'a seller of a shop',
    {seller: {username: 'bo'}, feed_owner: shop},
    {sellerType: undefined, seller: {username: 'bo', avatar: undefined}},
  ],
  [
    'a member who sells',
    {seller: {username: 'bo'}},
    {sellerType: 'OWNER', seller: {username: '@bo', avatar: undefined}},
  ],
  [
    'an owner beside a shop',
    {owner: {username: 'ada'}, seller: {username: 'bo'}, feed_owner: shop},
    {sellerType: 'OWNER', seller: {username: '@ada', avatar: undefined}},
  ],
  ['its own page', {url: 'https://shop.test/2', feed_owner: shop}, {feed_owner: {url: 'https://shop.test/2'}}],
])('%s', (_, hit, expected) => {
  expect(shoppingProduct({id: 1, ...hit})).toMatchObject(expected)
})
