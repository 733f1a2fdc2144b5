import {version} from '@/api/headers'
import {worker} from '@/api/worker'
import {checkApiResponseItemsCount} from '@/lib/checkApiResponseItemsCount'
import {
  clearSearchBlocks,
  clearSearchBlocksSuccess,
  getSearchBlocks,
  searchBlocksFail,
  searchBlocksSuccess,
} from '@/store/searchBlocks'

export const getSearchBlocksAsync = worker(getSearchBlocks, async ({payload}, {api, send, dispatch}) => {
  const answer = await send('GET', api.searchBlocks(payload.page || 1), {headers: {Accept: version('4.1')}})
  if (answer.ok) checkApiResponseItemsCount(answer.data.items)
  dispatch(answer.ok ? searchBlocksSuccess(answer.data) : searchBlocksFail(answer.data))
})

export const clearSearchBlocksAsync = worker(clearSearchBlocks, (_, {dispatch}) => dispatch(clearSearchBlocksSuccess()))
