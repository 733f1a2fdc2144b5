import type {ChatThread, SwapAnswer} from '@/api/records/chats'
import {swapPanel} from './swapStep'

type Half = [status: string, swap?: string]

/** Ada looks, who has asked noa for something. */
const steps = (part: 'from' | 'to', items: [string, SwapAnswer][], [ada, noa]: [Half, Half] = [['NEW'], ['NEW']]) => {
  const half = (username: string, [status, swap]: Half) => ({
    id: username,
    username,
    status,
    swap: swap ? {id: 1, status: swap} : undefined,
  })
  const [me, other] = [{user: 'ada'}, {user: 'noa'}]
  const chat: ChatThread = {
    id: 1,
    part,
    from: part === 'from' ? me : other,
    to: part === 'from' ? other : me,
    swap_requests: [half('ada', ada), half('noa', noa)],
    swap_items: items.map(([username, status], id) => ({id, username, status})),
  }
  return swapPanel(chat).steps.join(' ')
}
const agreed: [string, SwapAnswer][] = [
  ['ada', 'ACCEPTED'],
  ['noa', 'ACCEPTED'],
]
const [yes, no]: Half[] = [['ACCEPTED'], ['NEW']]

test.each([
  ['who began waits for the other one’s choice', steps('from', [['ada', 'NEW']]), 'wait'],
  ['who was asked chooses', steps('to', [['noa', 'NEW']]), 'choose'],
  ['an open wish holds the swap up', steps('from', [agreed[0]!, ['noa', 'NEW']]), 'choose'],
  ['both wishes granted, it can be confirmed', steps('from', agreed), 'choose confirm'],
  ['after the other one, too', steps('from', agreed, [yes!, no!]), 'choose confirmToo'],
  ['who has confirmed waits', steps('from', agreed, [no!, yes!]), 'waitForOther'],
  [
    'then each receives',
    steps('from', agreed, [
      ['ACCEPTED', 'TO_BE_COLLECTED'],
      ['ACCEPTED', 'TO_BE_COLLECTED'],
    ]),
    'receive',
  ],
  [
    'what comes by post is not received before it is sent',
    steps('from', agreed, [
      ['ACCEPTED', 'COMPLETE_PAYMENT'],
      ['ACCEPTED', 'DELIVERED'],
    ]),
    'waitForParcel',
  ],
  [
    'but then',
    steps('from', agreed, [
      ['ACCEPTED', 'SENT'],
      ['ACCEPTED', 'TO_SENT'],
    ]),
    'receiveParcel',
  ],
  [
    'one after the other',
    steps('from', agreed, [
      ['ACCEPTED', 'TO_BE_COLLECTED'],
      ['ACCEPTED', 'DELIVERED'],
    ]),
    'receiveToo',
  ],
  [
    'or before',
    steps('from', agreed, [
      ['ACCEPTED', 'DELIVERED'],
      ['ACCEPTED', 'TO_BE_COLLECTED'],
    ]),
    'waitForReceipt',
  ],
  [
    'until it is complete',
    steps('from', agreed, [
      ['ACCEPTED', 'DELIVERED'],
      ['ACCEPTED', 'DELIVERED'],
    ]),
    'complete',
  ],
])('%s', (_, shown, expected) => {
  expect(shown).toBe(expected)
})
