import type {ChatThread} from '@/api/records/chats'
import {itemState} from './itemState'

const chat = (order_buyer?: string): ChatThread => ({
  id: 1,
  part: 'from',
  from: {user: 'ada'},
  to: {user: 'noa'},
  item_data: {id: 301, username: 'noa', order_number: order_buyer && 7, order_buyer},
})

test.each([
  ['free before an order', undefined, 'ada', 'free'],
  ['sold to who began the chat', 'ada', 'noa', 'sold'],
  ['bought by them', 'ada', 'ada', 'bought'],
  ['gone for both when somebody else was faster', 'tom', 'ada', 'gone'],
  ['gone for its seller, too', 'tom', 'noa', 'gone'],
])('an item is %s', (_, buyer, me, state) => {
  expect(itemState(chat(buyer), me)).toBe(state)
})
