import {isHarmless, webAddress} from './address'

test.each([
  ['https://shop.test/a?b=c', true, 'https://shop.test/a?b=c'],
  ['shop.test/a', true, 'https://shop.test/a'],
  ['mailto:ada@example.test', true, 'mailto:ada@example.test'],
  ['itms-apps://store/vesk', true, 'itms-apps://store/vesk'],
  ['javascript:alert(1)', false, undefined],
  ['java\nscript:alert(1)', false, undefined],
  [' data:text/html,<script>', false, undefined],
  ['bank-app://pay', false, 'https://bank-app://pay'],
])('%j', (url, harmless, address) => {
  expect(isHarmless(url)).toBe(harmless)
  expect(webAddress(url)).toBe(address)
})
