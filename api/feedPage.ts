import type {FeedAnswer} from '@/api/records/shopping'
import type {RootState} from '@/store'
import {setClientId, setClientIdMobile} from '@/store/auth'
import {getAuth, getDev} from '@/store/selectors'
import {setTip} from '@/store/tips'
import {logSearch} from './searchEvent'
import type {Tools} from './worker'

type Asked = {
  phrase?: string | null
  selectedFilterId?: string | null
  page?: number | null
  searchPhraseFilters?: string | null
  appPlatform?: string
}

/** The part of the query that both feeds share. Their own page travels as `phrase_page`, that of the search as `page`. */
export const feedQuery = ({phrase, selectedFilterId, page}: Asked, state: RootState, phrasePage = 0) => {
  const {accessData, clientId} = getAuth(state)
  return {
    clientId: (!accessData?.token && clientId) || undefined,
    phrase: phrase || undefined,
    page: phrase ? phrasePage + 1 : undefined,
    feature: selectedFilterId?.replace(/,+/g, ',').replace(/,\s*$/, '') || undefined,
    phrase_page: page || undefined,
  }
}

/** The view has written its filters as a query already. */
export const withFilters = <U extends string>(url: U, filters?: string | null) =>
  (filters ? `${url}&${filters}` : url) as U

/** Runs after each page that came: logs the search, shows a tip, keeps the anonymous id. */
export const feedAnswered = (
  {info, tip, clientId}: FeedAnswer,
  {appPlatform, searchPhraseFilters: filters}: Asked,
  search_term: string,
  {getState, dispatch}: Tools,
) => {
  const state = getState()
  if (filters) {
    const value = (key: string) => decodeURIComponent(RegExp(`(?:^|&)${key}=([^&]*)`).exec(filters)?.[1] ?? '')
    const event = {
      search_term,
      number_of_searched_result: info?.total_items,
      place: 'Shopping',
      color: value('colorNames'),
      brand: value('brandNames'),
      price_from: value('price_from'),
      price_to: value('price_to'),
      sort_by: value('sort_by'),
      favorites: value('favorites'),
    }
    logSearch(state, event, getDev(state))
  }
  if (tip) dispatch(setTip(tip))
  if (clientId) dispatch(appPlatform === 'web' ? setClientId(clientId) : setClientIdMobile(clientId))
}
