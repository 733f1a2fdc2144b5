import type {PriceAlertEntry, WishlistCollection, WishlistItem, WishlistProduct} from '@/api/records/wishlists'
import {data} from './data'
import type {Member} from './fixtures/members'
import type {Wishlist} from './fixtures/wishlists'
import {ownerOf} from './people'
import {maySee} from './wardrobe'

type Wish = Wishlist['wishes'][number]

const productOf = (me: Member, {product, itemId}: Wish): WishlistProduct | undefined => {
  const item = data.items.find(one => one.id === itemId && maySee(me, one))
  if (!item) return product
  const {id, type, name, img, slug, price, actual_price} = item
  return {id, type, name, slug, image: img, price: actual_price ?? price, price_currency: '£', url: null}
}

const wishFor = (me: Member, wish: Wish): WishlistItem[] => {
  const target = productOf(me, wish)
  const {status, below, first} = wish.alert ?? {}
  const price_alert = status === undefined ? null : {status, below, first_price: first}
  return target ? [{id: wish.id, target, price_alert}] : []
}

export const maySeeList = (me: Member, list: Wishlist) => maySee(me, list) || list.memberIds.includes(me.id)

/** A wishlist as the caller sees it, with as many of its items as asked for. */
export const collectionFor = (me: Member, list: Wishlist, limit = Infinity): WishlistCollection => {
  const items = list.wishes.flatMap(wish => wishFor(me, wish))
  return {
    id: list.id,
    collection_name: list.name,
    visibility: list.visibility,
    cover_img: items[0]?.target.image ?? null,
    items: items.slice(0, limit),
    items_count: items.length,
    user: ownerOf(list.ownerId),
    access: list.memberIds.includes(me.id) ? {status: 1, muted: false} : undefined,
    like: list.savedBy.includes(me.id),
    likes: list.savedBy.length,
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
      const {status, below, first: first_price} = wish.alert
      return [
        {
          id: wish.id,
          status,
          type: 'MONEY',
          first_price,
          below,
          wishlist_item_id: wish.id,
          target,
          product: {...target, img: target.image, wishlist: true},
          wishlist: {below, first_price, status},
        },
      ]
    })
