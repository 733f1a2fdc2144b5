import {typedCount} from '../select/typedCount'
import {giftSum} from '../../micro/giftSum'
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

test.each([
  ['150', '99'],
  ['07', '7'],
  ['12 pairs', '12'],
  ['3.5', '3'],
  ['0', ''],
  ['-5', ''],
  ['some', ''],
])('"%s" items are "%s"', (typed, count) => {
  expect(typedCount(typed)).toBe(count)
})

test.each([
  ['5', '5'],
  [' 2,50 ', '2.5'],
  ['.5', '0.5'],
  ['0', undefined],
  ['1,250', undefined],
  ['1.999', undefined],
  ['-3', undefined],
  ['', undefined],
])('"%s" gives %s pounds', (typed, sum) => {
  expect(giftSum(typed)).toBe(sum)
})
