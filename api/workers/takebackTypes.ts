import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getTakeBackTypes, takeBackTypesFail, takeBackTypesSuccess} from '@/store/takebackTypes'

export const getTakebackTypesAsync = worker(getTakeBackTypes, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getTakeBackTypes, {headers: {Accept: version('3.0')}})
  dispatch(answer.ok ? takeBackTypesSuccess(answer.data) : takeBackTypesFail(answer.data))
})
