import {version} from '@/api/headers'
import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearSelectedItemActions,
  clearSelectedItemActionsSuccess,
  getSelectedItemActions,
  getSelectedItemActionsFail,
  getSelectedItemActionsSuccess,
} from '@/store/selectedItemActions'

export const getSelectedItemActionsAsync = worker(getSelectedItemActions, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getSelectedItemActions, {headers: {Accept: version('8.4')}})
  dispatch(answer.ok ? getSelectedItemActionsSuccess(answer.data.items) : getSelectedItemActionsFail(answer.data))
})

export const clearSelectedItemActionsAsync = worker(clearSelectedItemActions, (_, {dispatch}) =>
  dispatch(clearSelectedItemActionsSuccess()),
)
