import type {ListedItem, PriceAlertData} from '@/api/records/items'
import type {Id} from '@/api/route'
import {data} from '../data'
import type {Wishlist} from '../fixtures/wishlists'
import {hasBlocked} from './people'

type Viewer = {id: number} | undefined
type Wish = Wishlist['wishes'][number]
/** A wardrobe item, or a product of a shop. */
export type Thing = {itemId?: number; product?: {id: Id; url?: string | null}}

/** The wishlist that holds a member's price alerts. Nobody puts anything else into it. */
export const alertList = 'Price Alerts'
/** A wishlist that members have without having made it. The app never shows it. */
export const hiddenList = 'default'

/** Whether a member may put things into a wishlist, and take them out: its owner, and those who share it unblocked. */
export const isOpenTo = (me: Viewer, {ownerId, memberIds}: Wishlist) =>
  !!me && (ownerId === me.id || (memberIds.includes(me.id) && !hasBlocked(ownerId, me.id)))

export const isOn = (thing: Thing) => (wish: Wish) => {
  if (thing.itemId !== undefined) return wish.itemId === thing.itemId
  const {product} = wish
  if (!product || !thing.product) return false
  return product.id === thing.product.id || (!!product.url && product.url === thing.product.url)
}

const alertsOf = (me: Viewer) =>
  data.wishlists.filter(({ownerId, name}) => ownerId === me?.id && name === alertList).flatMap(({wishes}) => wishes)

/** The price alert that a member has on a thing. */
export const alertOn = (me: Viewer, thing: Thing) => {
  const wish = alertsOf(me).find(isOn(thing))
  if (!wish?.alert) return undefined
  const {status, below, percent, first} = wish.alert
  return {
    type: percent ? 'PERCENT' : 'MONEY',
    status,
    below,
    below_percent: percent,
    first_price: first,
    wishlist_item_id: wish.id,
  } satisfies PriceAlertData & {status: 0 | 1; first_price: number}
}

/** The wishlists that a member may fill and that hold a thing. */
export const holdersOf = (me: Viewer, thing: Thing) =>
  data.wishlists.filter(
    list => ![alertList, hiddenList].includes(list.name) && isOpenTo(me, list) && list.wishes.some(isOn(thing)),
  )

/** Whether one of a member's wishlists holds a thing, and below which price they want to hear of it. */
export const wishesFor = (me: Viewer, thing: Thing) => {
  const price_alert_data = alertOn(me, thing)
  return {
    wishlist: !!holdersOf(me, thing).length,
    price_alert: !!price_alert_data,
    price_alert_data,
  } satisfies Partial<ListedItem>
}
