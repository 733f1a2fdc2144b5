import type {WishlistItem} from '@/api/records/wishlists'
import {marksOf} from './entries'

const entry = (by: string, more: Partial<WishlistItem> = {}): WishlistItem => ({
  id: 1,
  target: {id: 7, actions: {price_alert: true}},
  created_by: {id: 1, username: by},
  ...more,
})

test.each([
  ['the owner sees every star', true, false, 'gia', false],
  ['one that they added is filled', true, false, 'ada', true],
  ['a member sees those of what they added', false, true, 'ada', true],
  ['and no other', false, true, 'gia', undefined],
  ['anybody else sees none', false, false, 'ada', undefined],
])('%s', (_, isAuthor, haveSharedAccess, by, star) => {
  expect(marksOf(entry(by), {isAuthor, haveSharedAccess, me: 'ada'})).toEqual({star, alert: false})
})
