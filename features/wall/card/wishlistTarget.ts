import type {WishlistTarget} from '@/api/records/wishlists'
import type {PhotoItem} from '../gallery/photoItem'

/** How a card's thing goes into a wishlist. Products of shops are known by their page; posts are no products. */
export const wishlistTarget = ({item, block}: Pick<PhotoItem, 'item' | 'block'>): WishlistTarget | undefined => {
  if (item.type === 'ITEM') return {type: 'items', id: item.id}
  const isProduct = item.type === 'FEED_ITEM' || block?.meta_data?.sponsored
  return isProduct && item.url ? {type: 'feed_products', id: item.url} : undefined
}
