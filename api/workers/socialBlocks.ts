import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getSocialBlocks, getSocialBlocksFail, getSocialBlocksSuccess} from '@/store/socialBlocks'

export const getSocialBlocksAsync = worker(getSocialBlocks, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.socialBlocks, {headers: {Accept: version('4.1')}})
  dispatch(answer.ok ? getSocialBlocksSuccess(answer.data.items) : getSocialBlocksFail(answer.data))
})
