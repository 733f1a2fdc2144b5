import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {clearRegions, clearRegionsSuccess, getRegions, RegionsFail, RegionsSuccess} from '@/store/regions'

export const getRegionsAsync = worker(getRegions, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getRegions)
  dispatch(answer.ok ? RegionsSuccess(answer.data) : RegionsFail(answer.data))
})

export const clearRegionsAsync = worker(clearRegions, (_, {dispatch}) => dispatch(clearRegionsSuccess()))
