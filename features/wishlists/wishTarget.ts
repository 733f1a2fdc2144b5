import type {ListedItem} from '@/api/records/items'
import type {WishlistTarget} from '@/api/records/wishlists'

/** How the server's wishlists call a listed item. They know products of shops by their address. */
export const wishTarget = ({id, type, url, sponsored}: ListedItem): WishlistTarget =>
  type === 'FEED_ITEM' || (type !== 'ITEM' && sponsored) ? {type: 'feed_products', id: url || id} : {type: 'items', id}
