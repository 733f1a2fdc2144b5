import {formatTimeAgo} from './formatTimeAgo'

const now = Date.parse('2026-03-20T12:00:00Z')
const before = (days: number, hours = 0) => new Date(now - (days * 24 + hours) * 3_600_000).toISOString()

test.each([
  ['in the future', before(-1), 'today'],
  ['23 hours', before(0, 23), 'today'],
  ['a day and an hour', before(1, 1), '1 days ago'],
  ['6 days, 23 hours', before(6, 23), '6 days ago'],
  ['7 days', before(7), '1 w. ago'],
  ['13 days', before(13), '1 w. ago'],
  ['14 days', before(14), '2 w. ago'],
  ['no date', undefined, ''],
])('%s', (_, date, expected) => {
  const {count, text} = formatTimeAgo(date, now) ?? {text: ''}
  expect([count, text].filter(Boolean).join(' ')).toBe(expected)
})
