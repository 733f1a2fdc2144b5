import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearDiscoverSearchHistoriesProducts,
  clearDiscoverSearchHistoriesProductsSuccess,
  discoverSearchHistoriesProductsFail,
  discoverSearchHistoriesProductsSuccess,
  getDiscoverSearchHistoriesProducts,
} from '@/store/discoverSearchHistoriesProducts'

export const getDiscoverSearchHistoriesProductsAsync = worker(
  getDiscoverSearchHistoriesProducts,
  async (_, {send, dispatch}) => {
    const answer = await send('GET', api.getFoundHistories)
    dispatch(
      answer.ok
        ? discoverSearchHistoriesProductsSuccess(answer.data)
        : discoverSearchHistoriesProductsFail(answer.data),
    )
  },
)

export const clearDiscoverSearchHistoriesProductsAsync = worker(clearDiscoverSearchHistoriesProducts, (_, {dispatch}) =>
  dispatch(clearDiscoverSearchHistoriesProductsSuccess()),
)
