import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearDiscoverSecondHandItems,
  clearDiscoverSecondHandItemsSuccess,
  discoverSecondHandItemsFail,
  discoverSecondHandItemsSuccess,
  getDiscoverSecondHandItems,
} from '@/store/discoverSecondHandItems'

export const getDiscoverSecondHandItemsAsync = worker(getDiscoverSecondHandItems, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.discoverSecondHandItems)
  dispatch(
    answer.ok
      ? discoverSecondHandItemsSuccess(answer.data.items, answer.data.session_id)
      : discoverSecondHandItemsFail(answer.data),
  )
})

export const clearDiscoverSecondHandItemsAsync = worker(clearDiscoverSecondHandItems, (_, {dispatch}) =>
  dispatch(clearDiscoverSecondHandItemsSuccess()),
)
