import type {WishlistAccessRow} from '@/api/records/wishlists'
import {controlsFor, invitationIn, rowsOf} from './invitation'

const open = {id: 1, invitationCode: 'join', invitationStatus: false} as const

test.each([
  ['without a code there is none', {id: 1, invitationStatus: 0}, false, undefined],
  ['a link makes its 0 to false, and it waits', open, false, 0],
  ['a denied one says so', {...open, invitationStatus: '-1'}, false, -1],
  ['one without a status asks nothing', {...open, invitationStatus: undefined}, false, undefined],
  ['no link says that a stranger has accepted', {...open, invitationStatus: '1'}, false, undefined],
  ['whoever belongs to the wishlist needs none', open, true, undefined],
])('invitation: %s', (_, link, belongs, status) => {
  expect(invitationIn(link, belongs)?.status).toEqual(status)
})

test('an answer counts for the link that it was given to, until the viewer leaves', () => {
  expect(invitationIn(open, true, {link: open, status: 1})).toEqual({code: 'join', status: 1})
  expect(invitationIn(open, false, {link: open})).toBeUndefined()
  expect(invitationIn({...open}, false, {link: open, status: -1})?.status).toBe(0)
})

const person = (username: string, status: 1 | 0 | -1 = 1, type?: 'OWNER'): WishlistAccessRow => ({
  id: username,
  username,
  status,
  type,
})

test('the question stands first, and nobody stands there twice', () => {
  const rows = rowsOf([person('ada'), person('ivy')], {username: 'ivy'}, {code: 'join', status: 1})
  expect(rows.map(({username, type}) => [username, type])).toEqual([
    ['ivy', 'ALL'],
    ['ada', undefined],
  ])
  expect(rowsOf([person('ada')], {username: 'ivy'}, {code: 'join'})).toHaveLength(1)
})

const owner = {isAuthor: true, isInvited: false, me: 'ada'}
const guest = {isAuthor: false, isInvited: true, me: 'ivy'}
const member = {isAuthor: false, isInvited: false, me: 'ivy'}

test.each([
  ["the owner's own row", person('ada', 1, 'OWNER'), owner, {label: 'Owner'}],
  ['who waits, for the owner', person('ben', 0), owner, {answers: true}],
  ['a member, for the owner', person('gia'), owner, {label: 'Accepted', more: true}],
  ['who was denied, for the owner', person('hal', -1), owner, {label: 'Denied', more: true}],
  ['the question', person('ivy', 0), guest, {answers: true}],
  ['the question once it is answered', person('ivy', -1), guest, {label: 'Denied', more: false}],
  ['oneself', person('ivy'), member, {label: 'Accepted', more: false}],
  ['somebody else', person('gia'), member, {}],
])('controls: %s', (_, row, viewer, controls) => {
  expect(controlsFor(row, viewer)).toEqual(controls)
})
