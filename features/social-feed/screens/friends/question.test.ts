import type {SocialBlocksPage} from '@/api/records/social-feed'
import {argumentsFor, firstQuestion, rowsOf} from './question'

beforeAll(() => void jest.useFakeTimers({now: 1_700_000_000_000}))
afterAll(() => void jest.useRealTimers())

test.each([
  ['nothing', undefined, [1, 10, 0, '', '', 0, '', '']],
  ['its friends', {isFriendsTab: true}, [1, 10, 0, '', '', 1, '', '']],
  ['a member', {redirectUsername: 'gia'}, [1, 10, 0, '', 'gia', 0, '', 1_700_000_000_000]],
  ['events', {eventsIds: [3, 7], isFriendsTab: true}, [1, 10, 0, '', '', 0, '3,7', '']],
])('opened with %s, the screen asks for that', (_, params, expected) =>
  expect(argumentsFor(firstQuestion(params), 1)).toEqual(expected),
)

const answer = (rows: number, total_pages: number) =>
  ({blocks: Array.from({length: rows}, (_, id) => ({id})), debug: {pagination: {total_pages}}}) as SocialBlocksPage

test.each([
  ['ten posts of friends are followed by one page of trends', 'friends', 10, 5, 2],
  ['nine are all', 'friends', 9, 5, 1],
  ['trends have one page', 'trending', 10, 5, 1],
  ['likes have all of theirs', 'likes', 10, 3, 3],
  ['likes without a total have one', 'likes', 10, 0, 1],
] as const)('%s', (_, kind, rows, total, pages) =>
  expect(rowsOf({kind}, answer(rows, total)).info.total_pages).toBe(pages),
)

test('what follows the friends is the first page of the trends', () => {
  expect(argumentsFor({kind: 'friends'}, 2)).toEqual(argumentsFor({kind: 'trending'}, 1))
})
