import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {clearGuides, clearGuidesSuccess, getGuides, getGuidesFail, getGuidesSuccess} from '@/store/guides'

export const getGuidesAsync = worker(getGuides, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.guides)
  dispatch(answer.ok ? getGuidesSuccess(answer.data) : getGuidesFail(answer.data))
})

export const clearGuidesAsync = worker(clearGuides, (_, {dispatch}) => dispatch(clearGuidesSuccess()))
