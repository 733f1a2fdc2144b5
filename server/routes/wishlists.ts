import type {Visibility} from '@/api/records/common'
import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import {chatOf, nobodyElse, type Wishlist} from '../fixtures/wishlists'
import {audienceOf, choice, nameOf, recordsOf, textOf} from '../input'
import {page} from '../page'
import {followedBy, follows, maySee, ownerOf, withUsername} from '../records/people'
import {existing, ownRecord, Refusal} from '../refusals'
import {ok, on, onOpen} from '../router'
import {likesOf} from '../records/likes'
import {accessOf, expel, invite, leave, move, moveMe, peopleOf, personIn, toggled} from '../records/wishlistAccess'
import {alertList, hiddenList, isOpenTo} from '../records/wishes'
import {
  alertsOf,
  checkedFor,
  collectionFor,
  entryFor,
  maySeeList,
  unwish,
  wantedBy,
  wish,
  wishesOf,
  wishFor,
} from '../records/wishlists'

const ownList = (me: Member, id: string) => ownRecord(me, data.wishlists, id, 'wishlist')
const seenList = (me: Member | undefined, id: string, more?: {notFound: true}) => {
  const list = data.wishlists.find(one => String(one.id) === id && maySeeList(me, one))
  return existing(list, 'wishlist', more)
}

/** The server keeps two names for lists of its own: under them the app would hide what a member makes. */
const isKept = (name: string) => name === alertList || name === hiddenList
const listNameOf = (value: unknown) => {
  const name = nameOf(value)
  if (isKept(name)) throw new Refusal(422, {message: 'This name cannot be used.'})
  return name
}

const ownListToChange = (me: Member, id: string) => {
  const list = ownList(me, id)
  if (isKept(list.name)) throw new Refusal(422, {message: 'This wishlist cannot be changed.'})
  return list
}

const alertsListOf = (me: Member) => {
  const known = data.wishlists.find(({ownerId, name}) => ownerId === me.id && name === alertList)
  return known ?? makeList(me, alertList, 'PRIVATE')
}
const makeList = (me: Member, name: string, visibility: Visibility) => {
  const made: Wishlist = {id: newId(), ownerId: me.id, name, visibility, ...nobodyElse(), wishes: []}
  data.wishlists.unshift(made)
  data.chats.push(chatOf(made, newId()))
  return made
}

on('wishlist', {
  GET: ({query, me}) => page(wishesOf(me), query),
  POST: ({body, me}) => {
    const wanted = recordsOf(body.targets).map(target => wantedBy(me, target, !!body.price_alert))
    const id = textOf(body.collection_id)
    const chosen = data.wishlists.find(one => String(one.id) === id && one.name !== alertList && isOpenTo(me, one))
    const list = body.price_alert ? alertsListOf(me) : existing(chosen, 'wishlist')
    if (list.name === 'Locked list') throw new Refusal(422, {message: 'This wishlist is full.'})
    const [first] = wanted.map(one => wish(me, list, one))
    return {...ok, id: first}
  },
})

on('wishlistCheck', {
  POST: ({body, me}) => ({collections: checkedFor(me, textOf(body.type), textOf(body.id))}),
})
on('wishlistItem', {
  DELETE: ({params, me}) => {
    unwish(me, params.id)
    return ok
  },
})

on('friendsWishlist', {
  GET: ({query, me}) => {
    const entries = followedBy(me).map(({id}) => {
      const lists = data.wishlists.filter(list => list.ownerId === id && !isKept(list.name) && maySee(me, list))
      const items = lists.flatMap(({wishes}) => wishes).flatMap(one => wishFor(me, one))
      return {
        user: ownerOf(id),
        items: items.slice(0, 3).map(({id: itemId, target}) => ({id: itemId, image: target.image})),
      }
    })
    return page(
      entries.filter(({items}) => items.length),
      query,
    )
  },
})

onOpen('wishlistCollections', {
  GET: ({query, me}) => {
    const lists = data.wishlists.filter(({name}) => name !== hiddenList)
    // Without a page these are the ones to choose from when something is put into a wishlist.
    if (!query.has('page') && me) return lists.filter(list => isOpenTo(me, list)).map(list => collectionFor(me, list))
    const username = textOf(query.get('username'))
    const owner = username ? withUsername(username) : me
    const ofFriends = query.get('onlyFollowing') === '1'
    const type = textOf(query.get('type'))
    const phrase = textOf(query.get('phrase')).toLowerCase()
    // An empty answer would tell a member whose sign-in has lapsed that all their wishlists are gone.
    if (!me && !username && !phrase) throw new Refusal(401, {message: 'Please log in.'})
    const isAsked = (list: Wishlist) => {
      if (phrase) return list.name.toLowerCase().includes(phrase)
      if (query.get('favorites') === '1') return likesOf(me?.id, 'wishlists', list.id).like
      if (query.get('shared') === '1') return accessOf(me, list)?.status === Number(query.get('access_status') ?? 1)
      return ofFriends ? !!me && follows(me.id, list.ownerId) : list.ownerId === owner?.id
    }
    const found = lists.filter(
      list => maySeeList(me, list) && isAsked(list) && (list.name === alertList) === (type === 'price_alert'),
    )
    const limit = Number(textOf(query.get('items_list_limit'))) || undefined
    return page(found, query, list => collectionFor(me, list, limit))
  },
})
on('wishlistCollections', {
  POST: ({body, me}) => {
    const {id} = makeList(me, listNameOf(body.collection_name), audienceOf(body.visibility))
    return {...ok, id}
  },
})

on('wishlistCollection', {
  GET: ({params, me}) => collectionFor(me, seenList(me, params.id, {notFound: true})),
  PUT: ({params, body, me}) => {
    const list = ownListToChange(me, params.id)
    Object.assign(list, {name: listNameOf(body.collection_name), visibility: audienceOf(body.visibility)})
    return ok
  },
  DELETE: ({params, me}) => {
    const list = ownListToChange(me, params.id)
    data.wishlists = data.wishlists.filter(one => one !== list)
    data.chats = data.chats.filter(({wishlistId}) => wishlistId !== list.id)
    return ok
  },
})

onOpen('wishlistCollectionItems', {
  GET: ({params, query, me}) => {
    const list = seenList(me, params.ref)
    return page(
      list.wishes.flatMap(one => entryFor(me, list, one)),
      query,
    )
  },
})
on('wishlistCollectionItem', {
  DELETE: ({params, me}) => {
    unwish(
      me,
      params.id2,
      data.wishlists.filter(({id}) => String(id) === params.id),
    )
    return ok
  },
})

on('wishlistAccess', {
  GET: ({params, query, me}) => {
    const status = query.get('status')
    const people = peopleOf(me, seenList(me, params.id))
    return {items: people.filter(one => !status || String(one.status) === status)}
  },
  POST: ({params, me}) => {
    moveMe(me, seenList(me, params.id), 'waitingIds')
    return ok
  },
})
on('wishlistInvitations', {POST: ({params, me}) => ({...ok, link: invite(ownList(me, params.id))})})

const answers = {accept: 'memberIds', deny: 'deniedIds'} as const
const answerOf = (answer: string) => existing(choice(answers, answer), 'answer')

on('answerWishlistInvitation', {
  POST: ({params, me}) => {
    const place = answerOf(params.answer)
    const isMeant = ({id, invitations}: Wishlist) =>
      String(id) === params.id &&
      invitations.some(({code, closedTo}) => code === params.code && !closedTo.includes(me.id))
    const list = existing(data.wishlists.find(isMeant), 'invitation')
    moveMe(me, list, place === 'deniedIds' ? 'declinedIds' : place)
    return ok
  },
})
on('answerWishlistAccess', {
  POST: ({params, me}) => {
    const place = answerOf(params.answer)
    const list = ownList(me, params.id)
    move(list, personIn(list, params.username), place)
    return ok
  },
})
on('leaveWishlist', {
  POST: ({params, me}) => {
    if (params.username) {
      const list = ownList(me, params.id)
      expel(list, personIn(list, params.username))
    } else leave(me, seenList(me, params.id))
    return ok
  },
})
on('muteWishlist', {
  POST: ({params, me}) => ({...ok, muted: toggled(seenList(me, params.id).mutedIds, me)}),
})

on('getPriceAlerts', {GET: ({me}) => ({items: alertsOf(me)})})
on('getPriceAlert', {
  GET: ({query, me}) => {
    const status = textOf(query.get('status'))
    return page(
      alertsOf(me).filter(alert => !status || String(alert.status) === status),
      query,
    )
  },
})

on('deletePriceAlertFromWishlist', {
  DELETE: ({params, me}) => {
    const holder = data.wishlists.find(
      ({ownerId, wishes}) => ownerId === me.id && wishes.some(({id, alert}) => alert && String(id) === params.id),
    )
    const list = existing(holder, 'price alert')
    list.wishes = list.wishes.filter(({id}) => String(id) !== params.id)
    return ok
  },
})
