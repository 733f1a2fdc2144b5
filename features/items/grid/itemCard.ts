import type {ListedItem} from '@/api/records/items'

const capitals = (text?: string) => text?.toUpperCase() || undefined

const nameOf = ({type, name, user, owner, feed_owner}: ListedItem) => {
  if (type === 'FEED_ITEM') return capitals(user?.username)
  if (name) return capitals(name)
  return type === 'ITEM' && !feed_owner && owner?.username ? `@${owner.username}` : undefined
}

const limitOf = ({price_alert_data: alert}: ListedItem) =>
  (alert?.type === 'PERCENT' ? alert.below_percent : alert?.below) || undefined

/** What the card of a listed entry shows. */
export const formatItemToProduct = (item: ListedItem) => ({
  id: item.id,
  type: item.type,
  price_alert: item.price_alert ?? false,
  wishlist: item.wishlist ?? false,
  showWishlistIcon: item.actions?.wishlist ?? false,
  showPriceAlertIcon: item.actions?.price_alert ?? false,
  name: nameOf(item),
  img: item.img || undefined,
  avatar: (item.type === 'GOOGLE_ITEM' ? item.user?.source_icon : item.user?.avatar || item.owner?.avatar) || undefined,
  price: (item.type !== 'WISHLIST_ITEM' && item.price) || undefined,
  sale_price: item.sale_price || undefined,
  currency:
    item.original_currency || item.price_currency || item.sale_price_currency || item.actual_currency || undefined,
  url: item.url || undefined,
  size: item.features?.size?.value || undefined,
  feedOwnerUrl: item.feed_owner?.url || undefined,
  label: item.user?.feature || undefined,
  price_alert_value: limitOf(item),
  sponsored: item.sponsored,
})

export type ItemCard = ReturnType<typeof formatItemToProduct>
