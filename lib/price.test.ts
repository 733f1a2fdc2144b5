import {priceText} from './price'

test.each([
  [12.5, 'GBP', '£12.50'],
  ['18.00', 'USD', '$18'],
  [25, 'EUR', 'EUR25'],
  ['', 'GBP', ''],
])('%s %s reads %s', (amount, currency, text) => {
  expect(priceText(amount, currency)).toBe(text)
})
