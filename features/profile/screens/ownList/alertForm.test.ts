import type {PriceAlertItem} from '@/features/wishlists/alerts/priceAlertItem'
import {alertForm} from './alertForm'

const belt = {id: 7, name: 'Belt', price: 35}
const alert = {status: 0, type: 'MONEY', below: 30} as const
const formOf = (item: Partial<PriceAlertItem>) => alertForm({wishlistItemId: 1, target: belt, isAlert: false, ...item})

test.each<[string, Partial<PriceAlertItem>, object]>([
  ['a sale price is the one to beat', {target: {...belt, sale_price: 28}}, {price: 28}],
  ['without a sale the price is', {target: {...belt, sale_price: null}}, {price: 35}],
  ['prices are in pounds', {}, {price_currency: '£'}],
  ['unless told otherwise', {target: {...belt, price_currency: '$'}}, {price_currency: '$'}],
  ['what was asked for is kept', {alert}, {previous_price: 30}],
])('%s', (_, item, details) => {
  expect(formOf(item).webviewProductDetails).toMatchObject(details)
})

test.each<[string, PriceAlertItem['target'], object]>([
  [
    'a product of a shop is saved by its address',
    {...belt, url: 'https://shop.test/belt'},
    {targetsType: 'feed_products', targetsId: 'https://shop.test/belt'},
  ],
  ['without one by its id', belt, {targetsType: 'feed_products', targetsId: 7}],
  ["a member's item is one", {...belt, type: 'ITEM', url: null}, {targetsType: 'items', targetsId: 7}],
])('%s', (_, target, form) => expect(formOf({target})).toMatchObject(form))
