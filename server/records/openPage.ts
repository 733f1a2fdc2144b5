import {createHmac, randomBytes} from 'node:crypto'

import type {PaymentTarget} from '@/api/records/checkout'
import {data} from '../data'
import type {KeptPayment} from '../fixtures/payments'

const key = randomBytes(32)
/** Names a payment to its page and to the card sheet: nobody finds another one's by counting. */
export const secretOf = ({id}: KeptPayment) => createHmac('sha256', key).update(String(id)).digest('hex')
export const paymentBehind = (secret = '') => data.payments.find(one => secretOf(one) === secret)

/** The payment page that a record still has open. */
export const openPage = (target: PaymentTarget, id: number) => {
  const payment = data.payments.find(
    one =>
      one.target === target &&
      one.targetIds.includes(id) &&
      (one.status === 'NEW' || one.status === 'PAYMENT_FAILED') &&
      !one.isSheet,
  )
  return payment ? {url: `/pay/${secretOf(payment)}`} : null
}
