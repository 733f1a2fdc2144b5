import type {OrderStatus} from '@/api/records/common'
import {outcomeOf} from './outcome'

const line = {id: 1}

test.each([
  ['COMPLETE_PAYMENT', [1], {title: 'Congratulations, you purchased an item!'}],
  ['COMPLETE_PAYMENT', [2], {title: 'Congratulations, you purchased an items!'}],
  ['SENT', [1], {button: 'Go To Orders List', chip: {key: 'NEW'}}],
  ['DELIVERED', [1], {button: 'Go To Orders List', chip: {key: 'DELIVERED'}}],
  ['TO_BE_COLLECTED', [1, 1, 1], {texts: ['Contact the sellers to pick up the products.']}],
  ['TO_BE_COLLECTED', [2], {texts: ['Contact the seller to pick up the products.']}],
  ['TO_BE_COLLECTED', [], {texts: ['To collect the product, please contact the seller.']}],
  ['PENDING_PAYMENT', [1], {button: 'Refresh'}],
] as [OrderStatus, number[], object][])('%s with orders of %j items', (status, counts, expected) => {
  const orders = counts.map(count => ({items: Array.from({length: count}, () => line)}))
  expect(outcomeOf(status, orders)).toMatchObject(expected)
})

test.each(['NEW', 'PAYMENT_FAILED', undefined] as const)('%s is yet to be paid', status =>
  expect(outcomeOf(status)).toBeUndefined(),
)
