import {giftSum} from './giftSum'

test.each([
  ['5', '5'],
  ['7,50', '7.5'],
  [' .5 ', '0.5'],
  ['0', undefined],
  ['', undefined],
  ['2.505', undefined],
  ['-3', undefined],
  ['1,250', undefined],
  ['1,000.50', undefined],
])('a gift of "%s" is %s', (text, sum) => {
  expect(giftSum(text)).toBe(sum)
})
