import type {ContentBlock} from '../records/blocks'
import type {Page} from '../records/common'
import type {FeedAnswer, InterestPreferences, MarketplaceAnswer, SavedFilter} from '../records/shopping'
import type {ListedItem} from '../records/items'
import {answer, route, type Id, type Query} from '../route'

export const shopping = {
  recommendationsNew: route('api/core/recommendations', {GET: answer<FeedAnswer>()}),
  getRecommendationsHeader: route('api/core/recommendations/header', {GET: answer<{blocks: ContentBlock[]}>()}),
  recommendationsFavorites: route('api/core/recommendations/favorites', {GET: answer<Page<ContentBlock>>()}),
  recommendationsAction: route('api/core/recommendations/actions', {POST: answer<unknown>()}),
  preferences: route('api/core/preferences', {GET: answer<InterestPreferences>(), POST: answer<unknown>()}),
  preferencesUnlike: route('api/core/preferences/unlike', {POST: answer<unknown>()}),
  likeUnlikePreferenceType: route('api/core/preferences/types/{kind}', {POST: answer<unknown>()}, (liked: string) => ({
    kind: liked,
  })),
  forYouBrandSelect: route('api/core/preferences/brands/{id}/select', {POST: answer<unknown>()}, (id: Id) => ({id})),
  forYouBrandUnselect: route('api/core/preferences/brands/{id}/unselect', {POST: answer<unknown>()}, (id: Id) => ({
    id,
  })),
  saveFilters: route('api/core/filters', {POST: answer<unknown>()}),
  editFilter: route('api/core/filters/{id}', {PUT: answer<unknown>(), DELETE: answer<unknown>()}, (id: Id) => ({id})),
  getSavedFilters: route('api/core/filters/places/{id}', {GET: answer<{items: SavedFilter[]}>()}, (place: Id) => ({
    id: place,
  })),
  getFilterResultsCount: route('api/core/filters/places/{id}/count', {POST: answer<unknown>()}, (place: Id) => ({
    id: place,
  })),
  marketplaceProducts: route('api/core/marketplace/items', {GET: answer<MarketplaceAnswer>()}),
  discoverSearchNew: route(
    'api/core/discover/search',
    {GET: answer<{marketplace: number; foryou: number; similar_phrases: string[]}>()},
    (query: Query) => ({...query}),
  ),
  adminPost: route('api/admin-posts/{id}', {GET: answer<ContentBlock>()}, (id: Id) => ({id})),
  feedItem: route('api/feed-items/{id}', {GET: answer<ContentBlock<ListedItem>>()}, (id: Id) => ({id})),
  votesFeedItems: route('api/feed-items/{id}/votes', {POST: answer<unknown>()}, (id: Id) => ({id})),
}
