import type {WishlistItem} from '@/api/records/wishlists'
import {entriesAfter, marksOf} from './entries'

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

test('what no wishlist holds any more leaves the grid, and an alert shows on its product alone', () => {
  const all = [entry('ada'), entry('ada', {id: 2, target: {id: 8}})]
  const alert = {type: 'MONEY', below: 5, wishlist_item_id: 3} as const
  expect(entriesAfter(all, 7, {wishlist: false}).map(({id}) => id)).toEqual([2])
  expect(entriesAfter(all, 7, {wishlist: true})).toEqual(all)
  expect(entriesAfter(all, 8, {price_alert_data: alert}).map(one => one.price_alert_data)).toEqual([undefined, alert])
  expect(entriesAfter(all, 8, {price_alert_data: undefined})[1]?.price_alert_data).toBeNull()
})
