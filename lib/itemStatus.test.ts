import {getStatusText, isTaken} from './itemStatus'

const both = {resell: 1, swap: 1, recycle: 0, donate: 0} as const

test.each([
  ['actions stand in the order of the record', {statuses: {swap: 1, resell: 1} as const}, 'swap | resell', true],
  ['only the number 1 counts', {statuses: {resell: '1' as never, swap: true, donate: 1} as const}, 'donate', true],
  ['nothing runs', {statuses: {resell: 0} as const}, '', false],
  ['a sold item is sold, whatever else it says', {statuses: both, bought: 1 as const}, 'sold', true],
  ['swapped wins over sold', {statuses: both, bought: 1 as const, swapped: 1 as const}, 'swapped', true],
  ['without a record it says nothing, even when sold', {bought: 1 as const}, '', true],
  ['an imported picture has the statuses of its item', {item: {statuses: both}}, 'resell | swap', true],
])('%s', (_, item, text, taken) => {
  expect(getStatusText(item)).toBe(text)
  expect(isTaken(item)).toBe(taken)
})
