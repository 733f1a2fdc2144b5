import type {TakeBack, TakeBackPoint} from '@/api/records/takeback'
import {firstAt, freePostOf, orderAt, programmesAt, shippingCost, type CardForm} from './services'

const charity: TakeBack = {id: 1, type: 'CHARITY', integration_type: 'EXTERNAL_URL', external_url: '/post'}
const shop: TakeBack = {...charity, id: 2, type: 'RETAILER', price: 2.5}
const point = (price?: number): TakeBackPoint => ({
  id: 7,
  lat: '51.5',
  lng: '-0.1',
  type: 'TAKE_BACK_POINT',
  carrier: {id: 21, name: 'Locker', info: {price}},
  takeBacks: [charity, shop],
})

test.each<[string, CardForm, string | undefined, number[], number | undefined]>([
  ['the hub offers all of them and begins with the type looked for', 'hub', 'RETAILER', [1, 2], 2],
  ['a type that nobody takes there leaves the first', 'hub', 'SCHOOL', [1, 2], 1],
  ['the map of one type offers that alone', 'screen', 'RETAILER', [2], 2],
  ['no type is every type', 'screen', undefined, [1, 2], 1],
  ['nothing fits', 'screen', 'SCHOOL', [], undefined],
])('%s', (_, form, type, ids, first) => {
  expect(programmesAt(point(), form, type).map(({id}) => id)).toEqual(ids)
  expect(firstAt(point(), form, {type})?.id).toBe(first)
})

test.each<[string, TakeBack, string | undefined]>([
  ['a free parcel is free, whatever its price', {...shop, free_shipping: 1}, 'Free'],
  ['else the programme says the price', shop, '£2.50'],
  ['neither says nothing', charity, undefined],
])('%s', (_, programme, text) => {
  expect(shippingCost(programme)).toBe(text)
})

test('a shop has an outside page for labels on the map of one type alone', () => {
  expect([freePostOf(shop, 'screen'), freePostOf(shop, 'hub')]).toEqual(['/post', undefined])
  expect(freePostOf({...charity, integration_type: null}, 'hub')).toBeUndefined()
})

test.each([
  ['a label costs what the carrier asks', 'label', 3, shop, {shippingPrice: 3, takeBackId: 2}],
  ['or else the programme', 'label', 0, shop, {shippingPrice: 2.5, takeBackId: 2}],
  ['a code always costs what the carrier asks', 'qrcode', 0, shop, {shippingPrice: 0, takeBackId: 2}],
  ['a code without a programme names the carrier', 'qrcode', 0, undefined, {takeBackId: 21}],
] as const)('%s', (_, type, price, programme, expected) => {
  expect(orderAt(type, point(price), programme, 'screen')).toMatchObject({pointId: 7, ...expected})
})

test('a programme that was chosen for the map is the one at its points', () => {
  const schools = [1, 2].map(id => ({id, type: 'SCHOOL'}))
  expect(firstAt({...point(), takeBacks: schools}, 'hub', {type: 'SCHOOL', programme: '2'})?.id).toBe(2)
})
