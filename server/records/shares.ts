import type {SharedItem} from '@/api/records/chats'
import {data, newId} from '../data'
import {coupons} from '../fixtures/coupons'
import type {Member} from '../fixtures/members'
import {adminPosts, earlierBlocks, feedBlocks} from '../fixtures/shopping'
import {choice} from '../input'
import {Refusal} from '../refusals'
import {maySee, ownerOf, withUsername} from './people'
import {contentOf} from './posts'
import {productNamed} from './shops'
import {sharedEntry} from './social-feed'
import {addMessage, chatBetween, type Said} from './messages'
import {sharedItem} from './sharedItem'
import {boardFor} from './stylings'
import {collectionFor, maySeeList} from './wishlists'

type Find = (me: Member, ref: string, to: Member) => SharedItem | undefined

/** Whether somebody may hand a thing on. What is another's reaches nobody who may not see it. */
const mayPass = (me: Member, to: Member, thing: Parameters<typeof maySee>[1]) =>
  maySee(me, thing) && (thing.ownerId === me.id || maySee(to, thing))

const has = (ref: string) => (one: {id?: unknown}) => String(one.id) === ref

const item: Find = (me, ref, to) => {
  const found = data.items.find(one => has(ref)(one) && mayPass(me, to, one))
  return found && sharedItem(found)
}
const product: Find = (_, ref) => {
  const found = productNamed(ref)
  if (!found) return /^https?:/.test(ref) ? {type: 'EXTERNAL_PRODUCT', id: ref, url: ref} : undefined
  const {id, name, img, url, user, price, actual_currency: currency} = found
  return {type: 'FEED_ITEM', id, name, img, url, owner: user, price, currency}
}
const board: Find = (me, ref, to) => {
  const found = data.boards.find(one => has(ref)(one) && mayPass(me, to, one))
  if (!found) return undefined
  const {id, ownerId, name, picture} = found
  // A board shows the first of its items that everybody may see.
  const img = picture ?? boardFor(undefined, found).items?.[0]?.image
  return {type: 'STYLING', id, name, img, owner: ownerOf(ownerId)}
}
const post: Find = (me, ref, to) => {
  const found = data.wall.find(one => one.post && has(ref)(one.post) && mayPass(me, to, one))
  if (!found?.post) return sharedEntry(me, ref)
  const {username} = ownerOf(found.ownerId)
  return {
    type: 'SOCIAL_POST',
    id: found.post.id,
    created_by: ownerOf(found.ownerId),
    images: found.post.pictures.map(url => ({url})),
    link: {screen: 'UserPostsScreen', params: {username, targetId: found.post.id, targetType: 'post'}},
  }
}
const block: Find = (_, ref) => {
  const found = [...feedBlocks([]), ...earlierBlocks, ...adminPosts].find(has(ref))
  const [first] = (found?.items ?? [found?.static_data]) as {img?: string}[]
  return found && {type: 'ADMIN_POST', id: found.id!, name: found.meta_data?.title, static_data: {img: first?.img}}
}
const things: Record<string, Find> = {
  items: item,
  ITEM: item,
  feed_items: product,
  FEED_ITEM: product,
  external_products: product,
  EXTERNAL_PRODUCT: product,
  stylings: board,
  posts: post,
  socials_posts: post,
  SoPo: post,
  admin_posts: block,
  blocks: block,
  users: (_, ref) => {
    const found = withUsername(ref)
    return found && {type: 'USER', ...ownerOf(found.id)}
  },
  wishlists: (me, ref) => {
    const found = data.wishlists.find(one => has(ref)(one) && maySeeList(me, one))
    if (!found) return undefined
    // The receiver must not get what only the sender may see, such as price alerts.
    const {id, user, collection_name, items = []} = collectionFor(undefined, found, 4)
    return {
      type: 'WISHLIST',
      id,
      user,
      collection_name,
      items: items.map(({target}) => ({id: target.id, img: target.image})),
    }
  },
  coupons: (_, ref) => {
    const found = coupons.find(has(ref))
    const link = {screen: 'CouponDetailsScreen', params: {id: ref}}
    return found && {type: 'COUPON', id: found.id, img: found.thumbnail, link}
  },
}

const refusal = () => new Refusal(422, {message: 'This cannot be shared.'})

/** Says something to another member, in the chat that the two have or begin. */
const say = (me: Member, to: Member, said: Said) => void addMessage(me, chatBetween(me, to), said)

/** Puts a thing into the chat of two members. */
export const sendTo = (me: Member, to: Member, type: string, ref: string, message: string, screen?: string) => {
  const shared = choice(things, type)?.(me, ref, to)
  if (!shared) throw refusal()
  say(me, to, {message, item: shared, screen})
}

/**
 * Makes a short link to a thing. It leads to the thing's entry on a wall, else to a new entry that stands on no wall.
 */
export const linkTo = (me: Member, type: string, ref: string) => {
  const open = data.wall.filter(entry => maySee(undefined, entry))
  const isPost = ['posts', 'socials_posts'].includes(type)
  const known = open.find(entry => (isPost ? entry.post?.id : type === 'blocks' && entry.block?.id) === Number(ref))
  const nanoId = newId().toString(36)
  if (known) data.links.set(nanoId, known.id)
  else {
    const post = {id: newId(), name: '', created_at: new Date().toISOString()}
    const content = contentOf(me, {targets: [{type, id: ref}]})
    const entry = {
      id: newId(),
      ownerId: me.id,
      visibility: 'EVERYBODY' as const,

      post: {...post, ...content},
    }
    data.linked.push(entry)
    data.links.set(nanoId, entry.id)
  }
  return nanoId
}
