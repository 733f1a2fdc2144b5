import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearAvailableSocialLoginTypes,
  clearAvailableSocialLoginTypesSuccess,
  getAvailableSocialLoginTypes,
  getAvailableSocialLoginTypesFail,
  getAvailableSocialLoginTypesSuccess,
} from '@/store/availableSocialLoginTypes'

export const getAvailableSocialLoginTypesAsync = worker(getAvailableSocialLoginTypes, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getActiveSocialMediaLoginTypes)
  dispatch(answer.ok ? getAvailableSocialLoginTypesSuccess(answer.data) : getAvailableSocialLoginTypesFail(answer.data))
})

export const clearAvailableSocialLoginTypesAsync = worker(clearAvailableSocialLoginTypes, (_, {dispatch}) =>
  dispatch(clearAvailableSocialLoginTypesSuccess()),
)
