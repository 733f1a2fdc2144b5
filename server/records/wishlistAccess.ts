import {randomUUID} from 'node:crypto'

import type {WishlistAccess, WishlistAccessRow} from '@/api/records/wishlists'
import type {Member} from '../fixtures/members'
import type {Wishlist} from '../fixtures/wishlists'
import {ownerOf, holderOf} from './people'
import {existing, Refusal} from '../refusals'
import {alertList} from './wishes'

const lists = ['memberIds', 'waitingIds', 'deniedIds', 'declinedIds'] as const
const statuses = {memberIds: 1, waitingIds: 0, deniedIds: -1, declinedIds: -1} as const
type Place = (typeof lists)[number]

/** Whether somebody is in a wishlist, waits for it, was denied or didn't want to. */
const placeOf = (list: Wishlist, id: number) => lists.find(place => list[place].includes(id))

/** Gives somebody another place in a wishlist, or none. */
export const move = (list: Wishlist, id: number, to?: Place) => {
  for (const place of lists) list[place] = list[place].filter(one => one !== id)
  if (to) list[to].push(id)
}

/** The caller's place in a wishlist. People without a place may still have muted it. */
export const accessOf = (me: Member | undefined, list: Wishlist): WishlistAccess | undefined => {
  if (!me) return undefined
  const place = placeOf(list, me.id)
  const muted = list.mutedIds.includes(me.id)
  return place ? {status: statuses[place], muted} : muted ? {muted} : undefined
}

/** The people of a wishlist, its owner first. Only the owner sees who waits and who was denied. */
export const peopleOf = (me: Member, list: Wishlist): WishlistAccessRow[] => [
  {...ownerOf(list.ownerId), status: 1, type: 'OWNER'},
  ...lists
    .filter(place => place === 'memberIds' || me.id === list.ownerId)
    .flatMap(place => list[place].map(id => ({...ownerOf(id), status: statuses[place]}))),
]

/** Somebody who has a place in a wishlist already. */
export const personIn = (list: Wishlist, username: string) => {
  const member = holderOf(username)
  existing(member && placeOf(list, member.id), 'member')
  return member!.id
}

/** Takes somebody out for the owner. No invitation made so far lets them in again. */
export const expel = (list: Wishlist, id: number) => {
  move(list, id)
  for (const {closedTo} of list.invitations) closedTo.push(id)
}

/** Takes the caller out of a wishlist. If the owner has denied them access, that stays. */
export const leave = (me: Member, list: Wishlist) => {
  if (me.id === list.ownerId) throw new Refusal(422, {message: 'This is your own wishlist.'})
  if (placeOf(list, me.id) !== 'deniedIds') move(list, me.id)
}

/** Gives the caller a place in a wishlist, unless they are in it, or its owner has denied them that. */
export const moveMe = (me: Member, list: Wishlist, to: Place) => {
  const place = placeOf(list, me.id)
  if (me.id === list.ownerId || place === 'memberIds') throw new Refusal(422, {message: 'You are in this wishlist.'})
  if (place === 'deniedIds') throw new Refusal(422, {message: 'The owner has declined your request.'})
  move(list, me.id, to)
}

/** Makes a link that lets everybody in who opens it, until the owner takes them out. */
export const invite = (list: Wishlist) => {
  if (list.name === alertList) throw new Refusal(422, {message: 'Price alerts cannot be shared.'})
  // Ids would let people find other invitations by counting.
  const code = randomUUID()
  list.invitations.push({code, closedTo: []})
  return `/WishlistCollectionScreen/?shareWeb=1&id=${list.id}&invitationCode=${code}&invitationStatus=0`
}

/** Turns a mark of the caller's on or off, and gives what it is now. */
export const toggled = (ids: number[], me: Member) => {
  const at = ids.indexOf(me.id)
  if (at < 0) ids.push(me.id)
  else ids.splice(at, 1)
  return at < 0
}
