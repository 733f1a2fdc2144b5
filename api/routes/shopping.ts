import type {ContentBlock} from '../records/blocks'
import type {Ok, Page} from '../records/common'
import type {FeedAnswer, MarketplaceAnswer, NewFilter, SavedFilter, ShoppingFilters} from '../records/shopping'
import type {ListedItem} from '../records/items'
import {answer, route, type Id} from '../route'

export const shopping = {
  recommendationsNew: route('api/core/recommendations', {GET: answer<FeedAnswer>()}),
  getRecommendationsHeader: route('api/core/recommendations/header', {GET: answer<{blocks: ContentBlock[]}>()}),
  recommendationsFavorites: route('api/core/recommendations/favorites', {GET: answer<Page<ContentBlock>>()}),
  recommendationsAction: route('api/core/recommendations/actions', {
    POST: answer<
      Ok,
      {
        bid?: Id
        action: 'click_block_item' | 'click_block_user'
        data?: object
        session_id: string | null
        clientId: string | null
      }
    >(),
  }),
  saveFilters: route('api/core/filters', {POST: answer<Ok, NewFilter>()}),
  editFilter: route('api/core/filters/{id}', {PUT: answer<Ok, NewFilter>(), DELETE: answer<Ok>()}, (id: Id) => ({id})),
  getSavedFilters: route('api/core/filters/places/{id}', {GET: answer<{items: SavedFilter[]}>()}, (place: Id) => ({
    id: place,
  })),
  getFilterResultsCount: route(
    'api/core/filters/places/{id}/count',
    {POST: answer<{count: number}, {filters: ShoppingFilters}>()},
    (place: Id) => ({
      id: place,
    }),
  ),
  marketplaceProducts: route('api/core/marketplace/items', {GET: answer<MarketplaceAnswer>()}),
  adminPost: route('api/admin-posts/{id}', {GET: answer<ContentBlock>()}, (id: Id) => ({id})),
  feedItem: route('api/feed-items/{id}', {GET: answer<ContentBlock<ListedItem>>()}, (id: Id) => ({id})),
  votesFeedItems: route('api/feed-items/{id}/votes', {POST: answer<unknown>()}, (id: Id) => ({id})),
}
