import type {FeedEntry, FeedInfo} from '@/api/records/shopping'
import type {FailedAnswer} from '@/api/records/common'
import type {Id} from '@/api/route'
import {stored} from './list'

/** What both shopping feeds hold. */
export type Feed = {
  items: FeedEntry[]
  isLoading: boolean
  settings: FeedSettings
  sessionID: string | null
  /** A new feed session is due. */
  refreshRecommendationSessionId: boolean
  /** The first one that came; later ones wait until it is cleared. */
  popup: unknown
  proportions: unknown
  onEndReachedThreshold: number
  recharging: number
  guideList: FeedEntry[]
  phrase_pages?: number
  phrase_page?: number
  phrase?: string
  selectedFilterId?: string | null
  page?: number | null
  searchPhraseFilters?: string | null
  twoColGrid?: boolean
  info?: FeedInfo | null
  error?: FailedAnswer
}
export type FeedSettings = {scrollTop: number} & Record<string, unknown>

/** One answer with what was asked for. */
export type FeedPage = Pick<
  Feed,
  | 'phrase_pages'
  | 'phrase_page'
  | 'phrase'
  | 'selectedFilterId'
  | 'page'
  | 'searchPhraseFilters'
  | 'twoColGrid'
  | 'info'
> & {
  items: FeedEntry[] | null
  sessionID?: string
  popup?: unknown
  onEndReachedThreshold?: number
  recharging?: number
  proportions?: unknown
  type?: string | null
}

export const noFeedSettings: FeedSettings = {scrollTop: 0}

/** What a clear puts back. */
export const clearedFeed = {
  items: [],
  settings: noFeedSettings,
  sessionID: null,
  popup: null,
  proportions: null,
  phrase_pages: undefined,
  phrase_page: undefined,
  phrase: undefined,
  selectedFilterId: null,
  page: null,
  searchPhraseFilters: null,
  twoColGrid: false,
  info: null,
} satisfies Partial<Feed>

export const emptyFeed: Feed = {
  ...clearedFeed,
  isLoading: false,
  refreshRecommendationSessionId: true,
  onEndReachedThreshold: 1.5,
  recharging: 5,
  guideList: [],
}

/** Every page continues the feed, the first one too; the guide has a list of its own. */
export const feedLoaded = (state: Feed, page: FeedPage) => {
  const {items, type, popup, proportions, sessionID, onEndReachedThreshold, recharging, ...asked} = page
  if (type === 'guideScreen') state.guideList = items ?? []
  else state.items.push(...(items ?? []))
  Object.assign(state, asked)
  state.sessionID = sessionID ?? null
  state.refreshRecommendationSessionId = false
  state.isLoading = false
  state.popup ||= popup ?? null
  state.proportions ||= proportions ?? null
  state.onEndReachedThreshold = onEndReachedThreshold || emptyFeed.onEndReachedThreshold
  state.recharging = recharging || emptyFeed.recharging
}

export const blockViewed = (state: Feed, id: Id) => {
  for (const [at, entry] of stored(state.items).entries()) {
    if ('meta_data' in entry && entry.meta_data?.block_id === id) state.items[at] = {...entry, blockViewed: true}
  }
}

export const sessionRefreshed = (state: Feed, {value, sessionID}: {value: boolean; sessionID?: string | null}) => {
  state.refreshRecommendationSessionId = value
  state.sessionID = value ? null : (sessionID ?? null)
}
