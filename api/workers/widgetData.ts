import {anonymous} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {getPluginUUID} from '@/store/selectors'
import {getWidgetHome, getWidgetHomeFail, getWidgetHomeSuccess} from '@/store/widgetData'

export const getWidgetHomeAsync = worker(getWidgetHome, async ({payload}, {send, dispatch, getState}) => {
  if (!getPluginUUID(getState())) return
  const answer = await send('GET', api.getWidgetHome(payload.origin), {headers: anonymous})
  dispatch(answer.ok ? getWidgetHomeSuccess(answer.data) : getWidgetHomeFail(answer))
})
