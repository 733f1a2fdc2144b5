import type {Id} from '../route'
import type {Amount, Visibility} from './common'
import type {ListedItem, PriceAlertData} from './items'
import type {ItemOwner, ItemType} from './wardrobe'

/** The product that a wishlist item or a price alert is about. */
export type WishlistProduct = {
  id: Id
  type?: ItemType
  name?: string
  image?: string | null
  price?: Amount
  sale_price?: Amount | null
  /** A sign or code, written before amounts. */
  price_currency?: string
  url?: string | null
  slug?: string
  category?: string
  brand?: string
  size?: string
  color?: string
  /** What the server offers for it. */
  actions?: ListedItem['actions']
  /** The viewer's wishlists that hold it. */
  collections?: {id: Id}[]
}
/** What goes into a wishlist or gets a price alert. The id of a product of a shop is its address. */
export type WishlistTarget = {type: 'items' | 'feed_products' | 'external_products'; id: Id}
export type WishlistItem = {
  id: Id
  target: WishlistProduct
  price_alert?: WishAlert | null
  price_alert_data?: PriceAlertData | null
  created_by?: ItemOwner
}
/** The viewer's price alert on a wished thing. 0 waits for the target price, 1 has reached it. */
export type WishAlert = PriceAlertData & {status: 0 | 1; first_price?: Amount}
/** A wishlist that the viewer may fill, with the entry that holds the thing asked for, if one does. */
export type CheckedCollection = Pick<WishlistCollection, 'id' | 'collection_name' | 'cover_img' | 'user'> & {
  wishlist_item_id: Id | null
}
/** Somebody whom the viewer follows, with some of what they wish for. */
export type FriendWishlistEntry = {user: ItemOwner; items: {id: Id; image?: string | null}[]}
/** The viewer's place in a shared wishlist: 1 a member, 0 waiting, -1 denied. Its owner, and strangers, have none. */
export type WishlistAccess = {status?: 1 | 0 | -1; muted?: boolean}
/** Somebody in a shared wishlist, or who would like to be. */
export type WishlistAccessRow = {
  id: Id
  username: string
  avatar?: string | null
  status: 1 | 0 | -1
  type?: 'OWNER' | 'ALL'
  /** The question of an invitation, in place of the name. */
  text?: string
}
export type WishlistCollection = {
  id: Id
  collection_name: string
  visibility: Visibility
  cover_img?: string | null
  items?: WishlistItem[]
  /** The number of items, whatever `items` holds. */
  items_count: number
  user?: ItemOwner
  access?: WishlistAccess
  /** Where its owner and members talk. */
  chat?: {id: Id; muted?: boolean}
  like?: boolean
  likes?: number
  comments?: number
  views?: number
}
/** A price alert. Its product comes as `target` in one list and as `product` in the other. */
export type PriceAlertEntry = {
  id: Id
  status: 0 | 1
  type: 'MONEY' | 'PERCENT'
  first_price?: Amount
  below?: Amount
  /** "any" hears of every fall. */
  below_percent?: Amount
  wishlist_item_id: Id
  target: WishlistProduct
  product: WishlistProduct &
    Pick<
      ListedItem,
      'img' | 'wishlist' | 'price_alert' | 'price_alert_data' | 'brand_name' | 'marketplace' | 'generatorId'
    > & {shopping?: boolean}
  wishlist: WishAlert
}

export type NamedWishlist = Pick<WishlistCollection, 'collection_name' | 'visibility'>
/** The price to wait for, as a sum or as a discount in percent, and what the shop's page told of the product. */
export type AlertTarget = WishlistTarget & {
  below?: number
  below_percent?: string
  html?: string | null
  webviewNativeEventData?: unknown
}
