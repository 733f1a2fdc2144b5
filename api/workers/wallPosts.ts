import {version} from '@/api/headers'
import {newest} from '@/api/newest'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getAuth} from '@/store/selectors'
import {
  clearWallPosts,
  clearWallPostsSuccess,
  getWallPosts,
  getWallPostsFail,
  getWallPostsSuccess,
} from '@/store/wallPosts'

const ask = newest()

export const getWallPostsAsync = worker(getWallPosts, async ({payload}, {getState, send, dispatch}) => {
  const username = getAuth(getState()).user?.username ?? ''
  const url = api.getWall(username, payload.page || 1, payload.perPage || 15)
  const isNewest = ask()
  const answer = await send('GET', url, {headers: {Accept: version('4.0')}})
  if (isNewest()) dispatch(answer.ok ? getWallPostsSuccess(answer.data) : getWallPostsFail(answer.data))
})

export const clearWallPostsAsync = worker(clearWallPosts, (_, {dispatch}) => {
  ask()
  dispatch(clearWallPostsSuccess())
})
