import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearDiscoverTopUsers,
  clearDiscoverTopUsersSuccess,
  discoverTopUsersFail,
  discoverTopUsersSuccess,
  getDiscoverTopUsers,
} from '@/store/discoverTopUsers'

export const getDiscoverTopUsersAsync = worker(getDiscoverTopUsers, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.discoverTopUsers)
  dispatch(answer.ok ? discoverTopUsersSuccess(answer.data) : discoverTopUsersFail(answer.data))
})

export const clearDiscoverTopUsersAsync = worker(clearDiscoverTopUsers, (_, {dispatch}) =>
  dispatch(clearDiscoverTopUsersSuccess()),
)
