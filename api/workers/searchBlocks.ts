import {version} from '@/api/headers'
import {sinceCleared} from '@/api/newest'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {checkApiResponseItemsCount} from '@/lib/checkApiResponseItemsCount'
import {
  clearSearchBlocks,
  clearSearchBlocksSuccess,
  getSearchBlocks,
  searchBlocksFail,
  searchBlocksSuccess,
} from '@/store/searchBlocks'

const tiles = sinceCleared()

export const getSearchBlocksAsync = worker(getSearchBlocks, async ({payload}, {send, dispatch}) => {
  const isWanted = tiles.ask()
  const answer = await send('GET', api.searchBlocks(payload.page || 1), {headers: {Accept: version('4.1')}})
  if (!isWanted()) return
  if (answer.ok) checkApiResponseItemsCount(answer.data.items)
  dispatch(answer.ok ? searchBlocksSuccess(answer.data) : searchBlocksFail(answer.data))
})

export const clearSearchBlocksAsync = worker(clearSearchBlocks, (_, {dispatch}) => {
  tiles.clear()
  dispatch(clearSearchBlocksSuccess())
})
