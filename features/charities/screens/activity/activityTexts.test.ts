import {countText, giftText, priceOf, statusText} from './activityTexts'

test.each([
  [giftText(1000.5), '£1,000.5'],
  [giftText('5.00'), '£5'],
  [priceOf({id: 1, actual_price: 12.5, actual_currency: 'GBP'}), '£12.5'],
  [priceOf({id: 1, actual_price: 12, actual_currency: 'EUR'}), 'EUR12'],
  [statusText('TO_BE_SENT'), 'To be sent'],
  [countText(1), '1 Item'],
  [countText(0), '0 Items'],
])('%s', (text, expected) => {
  expect(text).toBe(expected)
})
