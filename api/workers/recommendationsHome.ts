import {feedAnswered, feedQuery, withFilters} from '@/api/feedPage'
import {version} from '@/api/headers'
import {sinceCleared} from '@/api/newest'
import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearRecommendationsHome,
  clearRecommendationsHomeSuccess,
  getRecommendationsHome,
  getRecommendationsHomeFail,
  getRecommendationsHomeSuccess,
} from '@/store/recommendationsHome'

const sizes = {feed_img_size: '225x225', item_img_size: '225x225'}

const feed = sinceCleared()

export const getRecommendationsHomeAsync = worker(getRecommendationsHome, async ({payload}, tools) => {
  const {getState, send, dispatch} = tools
  const {type, appPlatform, searchPhraseFilters, afterResponseAction} = payload
  const asked = feedQuery(payload, getState(), getState().recommendationsHome.phrase_page)
  const url = withFilters(withQuery(api.home, {...sizes, ...asked}), searchPhraseFilters)
  const isWanted = feed.ask()
  const answer = await send('GET', url, {headers: {Accept: version(appPlatform === 'web' ? '7.1' : '7.3')}})
  if (!isWanted()) return undefined
  if (!answer.ok) return dispatch(getRecommendationsHomeFail(answer))

  const {data} = answer
  dispatch(
    getRecommendationsHomeSuccess(
      data.blocks ?? data.items ?? null,
      data.session_id,
      data.popup,
      data.onEndReachedThreshold,
      data.recharging,
      data.proportions,
      type,
      data.details?.phrase_pages,
      asked.page,
      asked.phrase,
      asked.feature,
      asked.page,
      searchPhraseFilters,
      data.twoColGrid,
      data.info ?? null,
      data.background ?? null,
    ),
  )
  feedAnswered(data, payload, asked.phrase ?? '', tools)
  return afterResponseAction?.()
})

export const clearRecommendationsHomeAsync = worker(clearRecommendationsHome, (_, {dispatch}) => {
  feed.clear()
  dispatch(clearRecommendationsHomeSuccess())
})
