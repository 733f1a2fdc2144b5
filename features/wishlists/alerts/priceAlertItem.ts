import type {PriceAlertEntry, WishAlert, WishlistItem, WishlistProduct} from '@/api/records/wishlists'
import type {Id} from '@/api/route'

/** A wished product whose price alert the user wants to see. */
export type PriceAlertItem = {
  /** The entry that it was opened from. */
  wishlistItemId: Id
  /** That entry is the alert itself, not one of a wishlist. */
  isAlert: boolean
  target: WishlistProduct
  alert?: WishAlert | null
}

export const priceAlertItem = ({wishlist_item_id, target, wishlist}: PriceAlertEntry): PriceAlertItem => ({
  wishlistItemId: wishlist_item_id,
  isAlert: true,
  target,
  alert: wishlist,
})

export const wishItem = ({id, target, price_alert}: WishlistItem, isAlert: boolean): PriceAlertItem => ({
  wishlistItemId: id,
  isAlert,
  target,
  alert: price_alert,
})
