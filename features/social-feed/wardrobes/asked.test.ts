import type {SocialBlocksPage} from '@/api/records/social-feed'
import {argumentsFor, rowsOf} from './asked'

test.each([
  ['friends', true, {}, 2, [2, 10, 0, '', '', 1, '', '', '']],
  ['events', false, {eventsIds: [3, 7]}, 2, [2, 10, 0, '', '', 0, '3,7', '', '']],
  ['a member, with the time', false, {username: 'gia', at: 5}, 1, [1, 10, 0, '', 'gia', 0, '', 5, '']],
  ['a later page of theirs, without it', false, {username: 'gia', at: 5}, 2, [2, 10, 0, '', 'gia', 0, '', '', '']],
  ['a shared post', false, {postId: 9}, 1, [1, 10, 0, '', '', 0, '', '', 9]],
] as const)('%s', (_, following, filter, page, expected) =>
  expect(argumentsFor(following, filter, page)).toEqual(expected),
)

test.each([
  ['friends go on after any page', true, 1, 1, true],
  ['friends end with an empty page', true, 0, 9, false],
  ['trends have as many pages as they say', false, 1, 3, false],
  ['trends without a total go on', false, 1, undefined, true],
  ['trends without pages end', false, 1, null, false],
])('%s', (_, following, rows, total_pages, goesOn) => {
  const answer = {blocks: Array(rows).fill({id: 1}), debug: {pagination: {total_pages}}}
  expect(rowsOf(following, answer as unknown as SocialBlocksPage).info.total_pages >= 4).toBe(goesOn)
})
