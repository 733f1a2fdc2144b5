import {version} from '@/api/headers'
import {sinceCleared} from '@/api/newest'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearSocialScreenData,
  clearSocialScreenDataSuccess,
  getSocialScreenData,
  getSocialScreenDataFail,
  getSocialScreenDataSuccess,
} from '@/store/socialScreenData'

const blocks = sinceCleared()

export const getSocialScreenDataAsync = worker(getSocialScreenData, async ({payload}, {send, dispatch}) => {
  const url = api.getSocialInteractions(Number(payload.onlyFriends ?? 0))
  const isWanted = blocks.ask()
  const answer = await send('GET', url, {headers: {Accept: version('3.0')}})
  if (isWanted()) dispatch(answer.ok ? getSocialScreenDataSuccess(answer.data.blocks) : getSocialScreenDataFail(answer))
})

export const clearSocialScreenDataAsync = worker(clearSocialScreenData, (_, {dispatch}) => {
  blocks.clear()
  dispatch(clearSocialScreenDataSuccess())
})
