import type {ListedItem} from '@/api/records/items'
import {formatItemToProduct, type ItemCard} from './itemCard'
import {openCard} from './openCard'

const shop = {username: 'Northline', avatar: 'shop.png', source_icon: 'found.png'}

test.each<[string, Omit<ListedItem, 'id'>, Partial<ItemCard>]>([
  ['a shop stands for its product', {type: 'FEED_ITEM', name: 'Coat', user: shop}, {name: 'NORTHLINE'}],
  ['a nameless item has its owner', {type: 'ITEM', owner: {username: 'gia'}}, {name: '@gia'}],
  [
    'but not where a shop brought it',
    {type: 'ITEM', owner: {username: 'gia'}, feed_owner: {url: 'u'}},
    {name: undefined, feedOwnerUrl: 'u'},
  ],
  ['a search shows its source', {type: 'GOOGLE_ITEM', name: 'Coat', user: shop}, {name: 'COAT', avatar: 'found.png'}],
  ['a wish hides its price', {type: 'WISHLIST_ITEM', price: 20, sale_price: 12}, {price: undefined, sale_price: 12}],
  [
    'the first currency that is set counts',
    {original_currency: '', sale_price_currency: 'EUR', actual_currency: 'GBP'},
    {currency: 'EUR'},
  ],
  [
    'an alert tells its percentage',
    {price_alert_data: {type: 'PERCENT', below: 40, below_percent: 20}},
    {price_alert_value: 20},
  ],
  ['or its price', {price_alert_data: {type: 'MONEY', below: 40, below_percent: 20}}, {price_alert_value: 40}],
  ['what the server does not offer is not shown', {}, {showWishlistIcon: false, showPriceAlertIcon: false}],
])('%s', (_, item, card) => {
  expect(formatItemToProduct({id: 1, ...item})).toMatchObject(card)
})

test.each<[string, Omit<ListedItem, 'id'>, string | undefined]>([
  ["a member's item has its own page", {type: 'ITEM', url: 'u'}, undefined],
  ['one that a shop brought opens there', {type: 'ITEM', url: 'u', feed_owner: {url: 'shop'}}, 'shop'],
  ['so does what a search found', {type: 'GOOGLE_ITEM', url: 'u', feed_owner: {url: 'shop'}}, 'shop'],
  ['or at its own address', {type: 'FEED_ITEM', url: 'u'}, 'u'],
  ['a product that only has an address opens there', {type: 'EXTERNAL_PRODUCT', url: 'u'}, 'u'],
  ['a wish has a page of its own', {type: 'WISHLIST_ITEM', url: 'u', feed_owner: {url: 'shop'}}, undefined],
])('%s', (_, item, url) => {
  const push = jest.fn()
  openCard(push, formatItemToProduct({id: 1, ...item}), 'Home')
  const opened = url
    ? ['ExternalProductCartScreen', {selectedItem: expect.objectContaining({id: 1, url, oldPlace: 'Home'}) as object}]
    : ['ProductDetailsScreen', {productId: 1, oldPlace: 'Home'}]
  expect(push.mock.calls).toEqual([opened])
})
