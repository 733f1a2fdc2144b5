import {headersForToken} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getShareUsers, getShareUsersFail, getShareUsersSuccess} from '@/store/shareUsers'

export const getShareUsersAsync = worker(getShareUsers, async ({payload}, {send, dispatch}) => {
  const answer = await send('GET', api.shareUsers, {headers: headersForToken(payload.customToken)})
  dispatch(answer.ok ? getShareUsersSuccess(answer.data) : getShareUsersFail(answer.data))
})
