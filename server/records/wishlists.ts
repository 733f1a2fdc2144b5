import type {PriceAlertEntry, WishlistCollection, WishlistItem, WishlistProduct} from '@/api/records/wishlists'
import {mayRead} from './chats'
import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import {wished, type Wishlist} from '../fixtures/wishlists'
import {check, sumOf, textOf} from '../input'
import {visibleItems} from './items'
import {likesOf} from './likes'
import {maySee, ownerOf} from './people'
import {existing} from '../refusals'
import {productAt} from './shops'

type Wish = Wishlist['wishes'][number]
type Viewer = Member | undefined

const productOf = (me: Viewer, {product, itemId}: Pick<Wish, 'product' | 'itemId'>): WishlistProduct | undefined => {
  const item = visibleItems(me).find(one => one.id === itemId)
  if (!item) return product
  const {id, type, name, img, slug, price, actual_price} = item
  return {id, type, name, slug, image: img, price: actual_price ?? price, price_currency: '£', url: null}
}

const wishFor = (me: Viewer, wish: Wish): WishlistItem[] => {
  const target = productOf(me, wish)
  const {status, below, first} = wish.alert ?? {}
  const price_alert = status === undefined ? null : {status, below, first_price: first}
  return target ? [{id: wish.id, target, price_alert}] : []
}

const isIn = (me: Viewer, {memberIds}: Wishlist) => !!me && memberIds.includes(me.id)
export const maySeeList = (me: Viewer, list: Wishlist) => maySee(me, list) || isIn(me, list)

/** A wishlist as the caller sees it, with as many of its items as asked for. */
export const collectionFor = (me: Viewer, list: Wishlist, limit = Infinity): WishlistCollection => {
  const items = list.wishes.flatMap(wish => wishFor(me, wish))
  const chat = me && data.chats.find(one => one.wishlistId === list.id && mayRead(me, one))
  return {
    id: list.id,
    collection_name: list.name,
    visibility: list.visibility,
    cover_img: items[0]?.target.image ?? null,
    items: items.slice(0, limit),
    items_count: items.length,
    user: ownerOf(list.ownerId),
    access: isIn(me, list) ? {status: 1, muted: false} : undefined,
    chat: chat && {id: chat.id, muted: false},
    ...likesOf(me?.id, 'wishlists', list.id),
    comments: 0,
    views: 0,
  }
}

/** Every price alert of a member. */
export const alertsOf = (me: Member): PriceAlertEntry[] =>
  data.wishlists
    .filter(({ownerId}) => ownerId === me.id)
    .flatMap(({wishes}) => wishes)
    .flatMap(wish => {
      const target = productOf(me, wish)
      if (!target || !wish.alert) return []
      const {status, below, percent, first: first_price} = wish.alert
      return [
        {
          id: wish.id,
          status,
          type: percent ? 'PERCENT' : 'MONEY',
          first_price,
          below,
          wishlist_item_id: wish.id,
          target,
          product: {...target, img: target.image, wishlist: true},
          wishlist: {below, below_percent: percent, first_price, status},
        },
      ]
    })

/** What a target names: an item by its id, a product of a shop by its address. */
const thingOf = (type: unknown, id: string): Pick<Wish, 'product' | 'itemId'> => {
  if (type === 'items') return {itemId: Number(id)}
  const sold = productAt(id)
  return {
    product: sold ? wished(sold) : {id: newId(), type: 'FEED_ITEM', name: id.replace(/^https?:\/\//, ''), url: id},
  }
}

const alertFor = (product: WishlistProduct, target: Record<string, unknown>): Wish['alert'] => {
  const first = Number(product.sale_price || product.price || 0)
  const asked = textOf(target.below_percent)
  const percent = asked === 'any' ? 1 : Number(asked) || undefined
  const below = percent ? Math.round(first * (100 - percent)) / 100 : sumOf(target.below)
  check({price: !(below > 0) && 'Please enter a price.'})
  return {status: 0, below, percent, first}
}

/** Puts a thing into a list, with a price alert if one is asked for. What is there already only gets the alert. */
export const wish = (me: Member, list: Wishlist, target: Record<string, unknown>, withAlert: boolean) => {
  const thing = thingOf(target.type, textOf(target.id))
  const product = existing(productOf(me, thing), 'item')
  const known = list.wishes.find(one => (one.itemId ?? one.product?.url) === (thing.itemId ?? thing.product?.url))
  const made: Wish = known ?? {id: newId(), ...thing}
  if (withAlert) made.alert = alertFor(product, target)
  if (!known) list.wishes.unshift(made)
  return made.id
}
