import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'
import {api} from '@/api/table'

const perPage = 10

type Place = {
  guideBlockName?: string
  /** Its type and owner tell what follows in a gallery without a name of its own. */
  first?: ListedItem
  featureId?: Id
  /** The page to ask for, where there are pages. */
  page: number
}

/** Where the next cards of a gallery come from. Nothing when none follow. */
export const loadMoreRoute = ({guideBlockName, first, featureId, page}: Place) => {
  switch (guideBlockName) {
    case 'RECOMMENDATIONS':
      return api.getGuideMoreRecommendations
    case 'MARKETPLACE':
      return api.getGuideMoreMarketplace
    case 'NEW_HOME_ITEMS_OWN':
      return api.getWardrobe(page, perPage)
    case 'NEW_HOME_SHOPPING':
      return api.getNewHomeShoppingMore
    case 'NEW_HOME_MARKETPLACE':
      return api.getNewHomeMarketplaceMore
    case 'NEW_HOME_TRENDING_SHOPPING':
      return api.getNewHomeTrendingShopping
    case 'NEW_HOME_OTHERS_WARDROBES':
      return api.getNewHomeSocialMore
    case 'NEW_HOME_TRENDING_MARKETPLACE':
      return api.getNewHomeTrendingMarketplace(page)
  }
  if (first?.type === 'FEED_ITEM') return api.loadMoreFeatureItems(featureId || 1)
  const owner = (first?.user ?? first?.owner)?.id
  return first?.type === 'ITEM' && owner !== undefined ? api.loadMoreUserItems(owner) : undefined
}
