import {version} from '@/api/headers'
import {sinceCleared} from '@/api/newest'
import {withQuery} from '@/api/route'
import {logSearch} from '@/api/searchEvent'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearCharityMarketplace,
  clearCharityMarketplaceSuccess,
  clearMarketplace,
  clearMarketplaceSuccess,
  clearSchoolMarketplace,
  clearSchoolMarketplaceSuccess,
  getCharityMarketplaceSuccess,
  getMarketplace,
  getMarketplaceFail,
  getMarketplaceSuccess,
  getSchoolMarketplaceSuccess,
} from '@/store/marketplace'

// These replace what a screen asks for.
const fixed = {bought: 0, swapped: 0, size_column: 'international,uk,eu', img_size: '250x250'}

const lists = {all: sinceCleared(), charity: sinceCleared(), school: sinceCleared()}

export const getMarketplaceAsync = worker(getMarketplace, async ({payload}, {getState, send, dispatch}) => {
  const {page, body, accept = version('4.4')} = payload
  const query = {page, ...body, ...fixed}
  const kind = body?.['school'] ? 'school' : body?.['charity'] ? 'charity' : 'all'
  const isWanted = lists[kind].ask()
  const answer = await send('GET', withQuery(api.marketplaceProducts, query), {headers: {Accept: accept}})
  if (!isWanted()) return undefined
  if (!answer.ok) {
    console.log('The marketplace gave no page:', answer.status)
    return dispatch(getMarketplaceFail(answer))
  }

  const {items, info, session_id} = answer.data
  logSearch(getState(), {
    search_term: JSON.stringify(query),
    number_of_searched_result: info?.total_items,
    place: 'Marketplace',
  })
  if (kind === 'school') return dispatch(getSchoolMarketplaceSuccess(items, info, session_id, answer.data))
  if (kind === 'charity') return dispatch(getCharityMarketplaceSuccess(items, info, session_id, answer.data))
  const offers = info?.admin_post ? [...(items ?? []), info.admin_post] : items
  return dispatch(getMarketplaceSuccess(offers, info, session_id, answer.data))
})

export const clearMarketplaceAsync = worker(clearMarketplace, (_, {dispatch}) => {
  lists.all.clear()
  dispatch(clearMarketplaceSuccess())
})

export const clearCharityMarketplaceAsync = worker(clearCharityMarketplace, (_, {dispatch}) => {
  lists.charity.clear()
  dispatch(clearCharityMarketplaceSuccess())
})

export const clearSchoolMarketplaceAsync = worker(clearSchoolMarketplace, (_, {dispatch}) => {
  lists.school.clear()
  dispatch(clearSchoolMarketplaceSuccess())
})
