import {data, newId} from '../data'
import {deed} from '../deed'
import type {Member} from '../fixtures/members'
import {existing, Refusal} from '../refusals'
import {notify, tellOfDeed} from './notifications'
import {areFriends, befriend, follows, hasAsked, isBetween, isHiddenFrom, withUsername} from './people'

/** The member whom somebody names to follow or befriend. */
export const otherMember = (me: Member, username: string) => {
  const found = withUsername(username)
  const other = existing(found && !isHiddenFrom(me, found.id) && found, 'member')
  if (other === me) throw new Refusal(422, {message: 'This is your own profile.'})
  return other
}

export const follow = (me: Member, {id, username}: Member) => {
  if (username === 'otto') throw new Refusal(422, {message: 'This member cannot be followed.'})
  if (follows(me.id, id)) return
  data.follows.push({from: me.id, to: id})
  tellOfDeed(id, me, 'started following you')
}
export const unfollow = (me: Member, {id}: Member) => {
  data.follows = data.follows.filter(({from, to}) => from !== me.id || to !== id)
}

/** Moves a followed member to another place in the caller's own order, which counts from 0. */
export const placeFollowed = (me: Member, {id}: Member, position: unknown) => {
  const own = data.follows.filter(({from}) => from === me.id)
  const moved = own.find(({to}) => to === id)
  const at = Number(position)
  if (!moved || !Number.isInteger(at) || at < 0) throw new Refusal(422, {message: 'This order cannot be saved.'})
  const others = own.filter(one => one !== moved)
  data.follows = [...data.follows.filter(({from}) => from !== me.id), ...others.toSpliced(at, 0, moved)]
}

/** Says yes to somebody who has asked. */
export const acceptFriend = (me: Member, askerId: number) => {
  befriend(me.id, askerId)
  tellOfDeed(askerId, me, 'is your friend now')
}

/** Asks somebody to be friends, who finds that among the notifications. */
export const askToBeFriends = (me: Member, other: Member) => {
  // A member who was asked already says yes by asking back.
  if (hasAsked(other.id, me.id)) return acceptFriend(me, other.id)
  if (areFriends(me.id, other.id) || hasAsked(me.id, other.id)) return
  data.friendRequests.push({from: me.id, to: other.id})
  const id = newId()
  notify(
    {ownerId: other.id, byId: me.id},
    {
      id,
      content: deed(me.username, 'wants to be your friend'),
      img: me.avatar,
      link: {screen: 'UserProfileScreen', params: {username: me.username}},
      actions: [{button: 'Accept', color: 'green', execute_url: `/api/core/notifications/${id}/actions/accept`}],
    },
  )
}

/** Ends a friendship, or takes back the request for one, with what the other was told of it. */
export const endFriendship = (me: Member, {id}: Member) => {
  const isOurs = isBetween(me.id, id)
  data.friends = data.friends.filter(one => !isOurs(one))
  data.friendRequests = data.friendRequests.filter(({from, to}) => from !== me.id || to !== id)
  data.activities = data.activities.filter(
    ({ownerId, byId, activity}) => ownerId !== id || byId !== me.id || !activity.actions,
  )
}
