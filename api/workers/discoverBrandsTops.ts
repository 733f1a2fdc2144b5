import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearDiscoverBrandsTops,
  clearDiscoverBrandsTopsSuccess,
  discoverBrandsTopsFail,
  discoverBrandsTopsSuccess,
  getDiscoverBrandsTops,
} from '@/store/discoverBrandsTops'

export const getDiscoverBrandsTopsAsync = worker(getDiscoverBrandsTops, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.topBrands)
  dispatch(answer.ok ? discoverBrandsTopsSuccess(answer.data) : discoverBrandsTopsFail(answer.data))
})

export const clearDiscoverBrandsTopsAsync = worker(clearDiscoverBrandsTops, (_, {dispatch}) =>
  dispatch(clearDiscoverBrandsTopsSuccess()),
)
