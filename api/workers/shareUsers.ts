import {headersForToken} from '@/api/headers'
import {newest} from '@/api/newest'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getShareUsers, getShareUsersFail, getShareUsersSuccess} from '@/store/shareUsers'

// Whoever follows several members in a row asks as often.
const ask = newest()

export const getShareUsersAsync = worker(getShareUsers, async ({payload}, {send, dispatch}) => {
  const isNewest = ask()
  const answer = await send('GET', api.shareUsers, {headers: headersForToken(payload.customToken)})
  if (isNewest()) dispatch(answer.ok ? getShareUsersSuccess(answer.data) : getShareUsersFail(answer.data))
})
