import {listBody} from './listBody'

const view = {filter: '', sort: 'default', allowActions: ['resell', 'swap', 'donate', 'RECYCLE']} as const
const inOrder = {sort: 'position', direction: 'asc'}

test.each([
  ['everything', {}, {last_order_items: 1, ...inOrder}],
  ['everything but a new order', {filter: 'all', hasLastOrder: true}, {last_order_items: 0, ...inOrder}],
  ['groups', {sort: 'brands'}, {last_order_items: 1, sort: 'brands'}],
  ['what is for resale', {filter: 'resell'}, {statuses: 'resell', bought: 0, ...inOrder}],
  ['what was sold', {filter: 'sold'}, {statuses: 'resell', bought: 1, ...inOrder}],
  ['what is for swapping', {filter: 'swap'}, {statuses: 'swap', swapped: 0, ...inOrder}],
  ['what was swapped', {filter: 'swapped', sort: 'orders'}, {statuses: 'swap', swapped: 1, sort: 'orders'}],
  ['another allowed action', {filter: 'RECYCLE'}, {statuses: 'recycle', ...inOrder}],
  ['a preset', {preset: 'lack'}, {statuses: 'lack', bought: 0, ...inOrder}],
  ['a preset in its own order', {preset: 'swap', ignoreSort: true, sort: 'brands'}, {statuses: 'swap', bought: 0}],
] as const)('%s', (_, change, query) => {
  expect(listBody({...view, ...change})).toEqual({...query, item_img_size: '400x400'})
})

test('an action that is not allowed asks for nothing', () => {
  expect(listBody({...view, filter: 'return'})).toBeUndefined()
})
