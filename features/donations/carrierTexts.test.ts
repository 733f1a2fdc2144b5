import {isFree, parcelHint, shopsIn} from './carrierTexts'

test.each([
  [0, 0, true],
  ['0.00', 0, true],
  ['', 0, true],
  [3.5, 1, true],
  [3.5, 0, false],
  [undefined, 0, false],
] as const)('a price of %j with free shipping %s is free: %s', (price, freeShipping, expected) =>
  expect(isFree(price, freeShipping)).toBe(expected),
)

test('a carrier says where it takes parcels, and how', () => {
  expect([shopsIn(), shopsIn('Scotland')]).toEqual(['SHOPS IN THE UK', 'SHOPS IN THE SCOTLAND'])
  expect(parcelHint('Parcels UK')).toMatch('LOCKER')
  expect(parcelHint('parcels uk')).toMatch('BARCODE')
  expect(parcelHint('Parcels UK', 'At the till')).toBe('AT THE TILL')
})
