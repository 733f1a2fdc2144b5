import type {Ok} from '@/api/records/common'
import {data} from '../data'
import type {Member} from '../fixtures/members'
import {audienceOf, nameOf, textOf} from '../input'
import {page} from '../page'
import {follows, withUsername} from '../people'
import {on, Refusal} from '../router'
import {alertsOf, collectionFor, maySeeList} from '../wishlists'

const ok: Ok = {status: 'success'}
const missing = () => new Refusal(404, {message: 'This wishlist does not exist.', notFound: true})
const ownList = (me: Member, id: string) => {
  const list = data.wishlists.find(one => String(one.id) === id && one.ownerId === me.id)
  if (!list) throw missing()
  return list
}
const alertList = 'Price Alerts'

on('wishlistCollections', {
  GET: ({query, me}) => {
    const owner = withUsername(textOf(query.get('username'))) ?? me
    const ofFriends = query.get('onlyFollowing') === '1'
    const type = textOf(query.get('type'))
    const found = data.wishlists.filter(
      list =>
        maySeeList(me, list) &&
        (ofFriends ? follows(me.id, list.ownerId) : list.ownerId === owner.id) &&
        (!type || (list.name === alertList) === (type === 'price_alert')),
    )
    const limit = Number(textOf(query.get('items_list_limit'))) || undefined
    if (!query.has('page')) return found.map(list => collectionFor(me, list, limit))
    const {items, info} = page(found, query)
    return {items: items.map(list => collectionFor(me, list, limit)), info}
  },
  POST: ({body, me}) => {
    const id = Math.max(0, ...data.wishlists.map(list => list.id)) + 1
    const made = {name: nameOf(body.collection_name), visibility: audienceOf(body.visibility)}
    data.wishlists.unshift({id, ownerId: me.id, ...made, memberIds: [], savedBy: [], wishes: []})
    return {...ok, id}
  },
})

on('wishlistCollection', {
  GET: ({params, me}) => {
    const list = data.wishlists.find(one => String(one.id) === params.id && maySeeList(me, one))
    if (!list) throw missing()
    return collectionFor(me, list)
  },
  PUT: ({params, body, me}) => {
    const list = ownList(me, params.id)
    Object.assign(list, {name: nameOf(body.collection_name), visibility: audienceOf(body.visibility)})
    return ok
  },
  DELETE: ({params, me}) => {
    const list = ownList(me, params.id)
    data.wishlists = data.wishlists.filter(one => one !== list)
    return ok
  },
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
    const list = data.wishlists.find(
      ({ownerId, wishes}) => ownerId === me.id && wishes.some(({id, alert}) => alert && String(id) === params.id),
    )
    if (!list) throw new Refusal(404, {message: 'This price alert does not exist.'})
    list.wishes = list.wishes.filter(({id}) => String(id) !== params.id)
    return ok
  },
})
