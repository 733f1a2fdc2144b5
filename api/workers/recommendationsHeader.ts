import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearRecommendationsHeader,
  clearRecommendationsHeaderSuccess,
  getRecommendationsHeader,
  recommendationsHeaderFail,
  recommendationsHeaderSuccess,
} from '@/store/recommendationsHeader'

export const getRecommendationsHeaderAsync = worker(getRecommendationsHeader, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getRecommendationsHeader, {headers: {Accept: version('3.3')}})
  dispatch(answer.ok ? recommendationsHeaderSuccess(answer.data.blocks) : recommendationsHeaderFail(answer.data))
})

export const clearRecommendationsHeaderAsync = worker(clearRecommendationsHeader, (_, {dispatch}) =>
  dispatch(clearRecommendationsHeaderSuccess()),
)
