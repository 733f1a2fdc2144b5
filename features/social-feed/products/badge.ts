import type {VisibleProduct} from '@/api/records/social-feed'

/** What stands on a product's picture: that it is gone, or what its owner would do with it. */
export const badgeOf = ({type, bought, feature}: Pick<VisibleProduct, 'type' | 'bought' | 'feature'>) => {
  if (type === 'ITEM') {
    if (bought) return 'SOLD'
    return feature?.toLowerCase().replace('resell', 'buy').replace('&', '|').toUpperCase()
  }
  if (type !== 'FEED_ITEM' || !feature) return undefined
  return bought ? 'SOLD' : feature.toUpperCase()
}
