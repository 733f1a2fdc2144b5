import type {Amount} from '@/api/records/common'
import type {PriceAlertEntry, WishlistProduct} from '@/api/records/wishlists'
import type {Id} from '@/api/route'

/** A price alert as the sheet that changes it wants it. */
export type PriceAlertItem = {
  wishlistItemId: Id
  product: {
    target: WishlistProduct & {price_alert?: {type?: 'MONEY' | 'PERCENT'}}
    wishlist?: {below?: Amount | null; below_percent?: Amount | null}
  }
}

export const priceAlertItem = ({wishlist_item_id, target, type, wishlist}: PriceAlertEntry): PriceAlertItem => ({
  wishlistItemId: wishlist_item_id,
  product: {target: {...target, price_alert: {type}}, wishlist},
})
