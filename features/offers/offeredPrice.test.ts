import {offeredPrice, typedOffer} from './offeredPrice'

test.each([
  ['12', '12.00'],
  [' 12,5 ', '12.50'],
  ['-7', '7.00'],
  ['12.', '12.00'],
  ['0.125', '0.13'],
  ['1,250', '1250.00'],
  ['1.250,50', '1250.50'],
  ['', undefined],
  ['0', undefined],
  ['1.2.3', undefined],
  ['ten', undefined],
])('"%s" offers %s', (typed, offered) => {
  expect(offeredPrice(typedOffer(typed))).toBe(offered)
})
