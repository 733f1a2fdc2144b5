import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearDeliveryMethods,
  clearDeliveryMethodsSuccess,
  deliveryMethodsFail,
  deliveryMethodsSuccess,
  getDeliveryMethods,
} from '@/store/deliveryMethods'

export const getDeliveryMethodsAsync = worker(getDeliveryMethods, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getDeliveryMethods)
  dispatch(answer.ok ? deliveryMethodsSuccess(answer.data) : deliveryMethodsFail(answer.data))
})

export const clearDeliveryMethodsAsync = worker(clearDeliveryMethods, (_, {dispatch}) =>
  dispatch(clearDeliveryMethodsSuccess()),
)
