import {version} from '@/api/headers'
import {worker} from '@/api/worker'
import {
  clearSocialScreenData,
  clearSocialScreenDataSuccess,
  getSocialScreenData,
  getSocialScreenDataFail,
  getSocialScreenDataSuccess,
} from '@/store/socialScreenData'

export const getSocialScreenDataAsync = worker(getSocialScreenData, async ({payload}, {api, send, dispatch}) => {
  const url = api.getSocialInteractions(Number(payload.onlyFriends ?? 0))
  const answer = await send('GET', url, {headers: {Accept: version('3.0')}})
  dispatch(answer.ok ? getSocialScreenDataSuccess(answer.data.blocks) : getSocialScreenDataFail(answer))
})

export const clearSocialScreenDataAsync = worker(clearSocialScreenData, (_, {dispatch}) =>
  dispatch(clearSocialScreenDataSuccess()),
)
