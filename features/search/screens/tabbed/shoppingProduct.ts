import type {ListedItem} from '@/api/records/items'

const sellerOf = ({type, owner, seller, feed_owner, user}: ListedItem) => {
  const member = owner?.username || (!feed_owner && seller?.username)
  const avatar = type === 'GOOGLE_ITEM' ? user?.source_icon : user?.avatar
  return {
    sellerType: member ? 'OWNER' : undefined,
    seller: {username: member ? `@${member}` : seller?.username || user?.username, avatar: avatar || undefined},
  }
}

/** What a search has found, as the cards of the shopping feeds want it. */
export const shoppingProduct = (hit: ListedItem): ListedItem => ({
  ...hit,
  ...sellerOf(hit),
  price: Number(hit.price) ? hit.price : hit.sale_price,
  actual_price: Number(hit.sale_price) ? hit.sale_price : hit.price,
  original_currency: hit.price_currency,
  actual_currency: hit.price_currency || hit.actual_currency,
  feed_owner: {url: hit.url || undefined},
  link: undefined,
  isShopping: true,
  marketplace: !!hit.marketplace && !!hit.feed_owner,
  feature: hit.user?.feature,
})
