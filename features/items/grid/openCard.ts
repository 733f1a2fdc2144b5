import type {usePush} from '@/ui/navigate'
import type {ItemCard} from './itemCard'

/** Opens an entry: what a shop sells at the shop, a member's item on its own page. */
export const openCard = (push: ReturnType<typeof usePush>, card: ItemCard, oldPlace?: string) => {
  const {id, type, name, price, currency, url, feedOwnerUrl, img} = card
  if (type === 'FEED_ITEM' || type === 'GOOGLE_ITEM') {
    const selectedItem = {name, price, currency, id, type, url: feedOwnerUrl ?? url, img, oldPlace}
    return push('ExternalProductCartScreen', {selectedItem})
  }
  const page = type === 'ITEM' ? feedOwnerUrl : type === 'EXTERNAL_PRODUCT' ? url : undefined
  if (page) return push('ExternalProductCartScreen', {selectedItem: {id, type, url: page, img, oldPlace}})
  return push('ProductDetailsScreen', {productId: id, oldPlace})
}
