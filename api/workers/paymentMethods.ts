import {api} from '@/api/table'
import {worker} from '@/api/worker'
import {
  clearPaymentsMethods,
  clearPaymentsMethodsSuccess,
  getPaymentsMethods,
  paymentsMethodsFail,
  paymentsMethodsSuccess,
} from '@/store/paymentMethods'

export const getPaymentsMethodsAsync = worker(getPaymentsMethods, async (_, {send, dispatch}) => {
  const answer = await send('GET', api.getPaymentMethods)
  dispatch(answer.ok ? paymentsMethodsSuccess(answer.data) : paymentsMethodsFail(answer.data))
})

export const clearPaymentsMethodsAsync = worker(clearPaymentsMethods, (_, {dispatch}) =>
  dispatch(clearPaymentsMethodsSuccess()),
)
