import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearDiscoverNewItems,
  clearDiscoverNewItemsSuccess,
  discoverNewItemsFail,
  discoverNewItemsSuccess,
  getDiscoverNewItems,
} from '@/store/discoverNewItems'

export const getDiscoverNewItemsAsync = worker(getDiscoverNewItems, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.discoverNewItems)
  dispatch(
    answer.ok ? discoverNewItemsSuccess(answer.data.items, answer.data.session_id) : discoverNewItemsFail(answer.data),
  )
})

export const clearDiscoverNewItemsAsync = worker(clearDiscoverNewItems, (_, {dispatch}) =>
  dispatch(clearDiscoverNewItemsSuccess()),
)
