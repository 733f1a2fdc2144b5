import type {ChatMessage, ChatThread} from '@/api/records/chats'
import {data} from '../data'
import type {KeptChat} from '../fixtures/chats'
import type {KeptRequest} from '../fixtures/orders'
import {faultIn} from './faults'
import {isOpen, statusOf} from './orders'
import {ownerOf} from './people'

const answerTo = (request: KeptRequest) => (isOpen(request) ? 'NEW' : (request.status as 'ACCEPTED' | 'DECLINED'))

/** The request that came with a message; none once it was withdrawn. */
export const proposalFor = (requestId?: number): ChatMessage['swap_request_item'] => {
  const request = data.swapRequests.find(({id}) => id === requestId)
  return request && {id: request.id, status: answerTo(request)}
}

export const proposalsIn = ({messages}: KeptChat) =>
  messages.flatMap(({requestId}) => data.swapRequests.filter(({id}) => id === requestId))

/** What two members have promised each other, but for the half that is on its way or will be handed over. */
export const agreedIn = (chat: KeptChat) => {
  const waiting = chat.halves?.filter(({swapId}) => !swapId).map(({memberId}) => memberId)
  return proposalsIn(chat).filter(({status, askerId}) => status === 'ACCEPTED' && waiting?.includes(askerId))
}

/**
 * Whether who gives a half has confirmed it. A paid label does that, too, but its sender still chooses something in
 * return. Any other word lapses with what it was given for, so that both can choose anew.
 */
export const isConfirmed = (chat: KeptChat, {memberId, isAccepted, swapId}: NonNullable<KeptChat['halves']>[number]) =>
  isAccepted &&
  proposalsIn(chat).some(({ownerId, status}) => ownerId === memberId && status === 'ACCEPTED') &&
  (!!swapId || !faultIn(agreedIn(chat)))

const swapWith = (id?: number) => data.swaps.find(one => one.id === id)

/** Both have what they were promised. */
export const isComplete = ({halves = []}: KeptChat) =>
  halves.every(({swapId}) => {
    const swap = swapWith(swapId)
    return !!swap && statusOf(swap) === 'DELIVERED'
  })

/** How a swap stands, as its chat shows it. */
export const swapIn = (chat: KeptChat): Pick<ChatThread, 'swap_requests' | 'swap_items'> => ({
  swap_requests: chat.halves?.map(half => {
    const {id, memberId, swapId} = half
    const swap = swapWith(swapId)
    const status = isConfirmed(chat, half) ? 'ACCEPTED' : 'NEW'
    return {id, username: ownerOf(memberId).username, status, swap: swap && {id: swap.id, status: statusOf(swap)}}
  }),
  swap_items: proposalsIn(chat).map(one => ({
    id: one.id,
    username: ownerOf(one.askerId).username,
    status: answerTo(one),
  })),
})
