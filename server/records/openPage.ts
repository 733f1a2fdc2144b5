import type {PaymentTarget} from '@/api/records/checkout'
import {data} from '../data'

/** The payment page that a record still has open. */
export const openPage = (target: PaymentTarget, id: number) => {
  const payment = data.payments.find(
    one => one.target === target && one.targetIds.includes(id) && one.status === 'NEW' && !one.secret,
  )
  return payment ? {url: `/pay/${payment.id}`} : null
}
