import {priceText, typedAmount, typedPrice} from './price'

test.each([
  [12.5, 'GBP', '£12.50'],
  ['18.00', 'USD', '$18'],
  [25, 'EUR', 'EUR25'],
  ['', 'GBP', ''],
])('%s %s reads %s', (amount, currency, text) => {
  expect(priceText(amount, currency)).toBe(text)
})

test.each([
  ['12.5', 12.5],
  ['12,5', 12.5],
  [' 20 ', 20],
  ['.5', 0.5],
  ['1,250', 1250],
  ['1.250', 1250],
  ['1.000,50', 1000.5],
  ['1,000.50', 1000.5],
  ['1,250,000', 1250000],
  ['0,125', 0.13],
  ['1.2.3', undefined],
  ['1,000,50', undefined],
  ['1e3', undefined],
  ['12 each', undefined],
  ['-5', undefined],
  ['9'.repeat(400), undefined],
  ['.', undefined],
  ['', undefined],
])('"%s" is typed for %s', (text, amount) => {
  expect(typedAmount(text)).toBe(amount)
})

test('a price that comes to nothing is none', () => {
  expect(['0', '0.001'].map(typedPrice)).toEqual([undefined, undefined])
})
