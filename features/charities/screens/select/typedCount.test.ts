import {typedCount} from './typedCount'

test.each([
  ['7', '7'],
  ['07', '7'],
  ['150', '99'],
  ['12 coats', '12'],
  ['2.5', '2'],
  ['0', ''],
  ['-5', ''],
  ['coats', ''],
])('"%s" counts as "%s"', (text, count) => {
  expect(typedCount(text)).toBe(count)
})
