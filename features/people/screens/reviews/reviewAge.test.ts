import {reviewAge} from './reviewAge'

const now = Date.parse('2026-03-20T12:00:00Z')
const hours = (count: number) => new Date(now - count * 3_600_000).toISOString()

test.each([
  ['in the future', hours(-5), {words: 'today'}],
  ['23 hours ago', hours(23), {words: 'today'}],
  ['24 hours ago', hours(24), {count: 1, words: 'days ago'}],
  ['an hour less than a week ago', hours(167), {count: 6, words: 'days ago'}],
  ['a week ago', hours(168), {count: 1, words: 'w. ago'}],
  ['a year ago', hours(365 * 24), {count: 52, words: 'w. ago'}],
  ['some time', 'soon', undefined],
  ['never', undefined, undefined],
])('a review written %s', (_, written, age) => expect(reviewAge(written, now)).toEqual(age))
