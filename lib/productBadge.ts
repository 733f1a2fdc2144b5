import type {ListedItem} from '@/api/records/items'

type Product = Pick<ListedItem, 'type' | 'bought'> & {feature?: string | null}

/** What stands on the picture of a found thing: what its owner would do with it, or the server's own label for a shop's. */
export const productBadge = ({type, bought, feature}: Product) => {
  if (type !== 'ITEM' && (type !== 'FEED_ITEM' || !feature)) return undefined
  if (bought) return 'SOLD'
  if (type === 'FEED_ITEM') return feature
  return feature?.toLowerCase().replace('resell', 'buy').replace('&', '|').toUpperCase()
}
