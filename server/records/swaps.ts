import type {SwapEntry, SwapOrder} from '@/api/records/orders'
import {data, newId} from '../data'
import type {Member} from '../fixtures/members'
import type {KeptRequest, KeptSwap} from '../fixtures/orders'
import {faultIn} from './faults'
import {tellOwner} from './newItems'
import {endPayments, isUnpaid, openPage} from './openPage'
import {reach, requestFor, requestsAt, requestsOf, requestStatus, statusOf, swapFor, swapsAt, type Side} from './orders'
import {isListedAs} from './statuses'
import {agreedIn, proposalsIn} from './swapsIn'

/** Why a member shouldn't give what some requests ask for. What was agreed in return may be on its way already. */
export const faultOfHalf = (requests: KeptRequest[]) => {
  const chats = data.chats.filter(chat => proposalsIn(chat).some(one => requests.includes(one)))
  const inReturn = chats.flatMap(agreedIn).filter(one => requests.some(({askerId}) => askerId === one.ownerId))
  return (
    faultIn(requests) ||
    (faultIn(inReturn) && 'What you get in return is no longer available. Please ask for something else.')
  )
}

/** Ends the labels for some requests, which nobody has paid. */
export const endLabels = (requests: KeptRequest[]) => {
  const ids = requests.flatMap(({swapId}) => swapId ?? [])
  for (const one of data.swapRequests) if (one.swapId && ids.includes(one.swapId)) one.swapId = null
  endPayments('swops', ids)
}

/** Makes one swap of what a member gets from another. */
export const makeSwap = (requests: KeptRequest[], carrierId: number, status: SwapOrder['status']) => {
  endLabels(requests)
  const swap: KeptSwap = {id: newId(), steps: [], carrierId}
  reach(swap, status)
  data.swaps.unshift(swap)
  for (const request of requests) request.swapId = swap.id
  return swap
}

/** What has found its new owner is on offer no more. */
export const markSwapped = (swap: KeptSwap) => {
  const ids = requestsOf(swap).map(({line}) => line.id)
  for (const item of data.items.filter(({id}) => ids.includes(id))) {
    item.swapped = 1
    tellOwner(item)
  }
}

/** Its payment has ended, as its things couldn't change hands: if they can again, they need another label. */
const isLapsed = (swap: KeptSwap) => isUnpaid(statusOf(swap)) && !openPage('swops', swap.id)

/** Swaps and what may become one. Accepted requests of one member come together, since one label serves them all. */
export const swapEntries = (me: Member, side: Side, wanted: string): SwapEntry[] => {
  const isWanted = (status: Parameters<typeof isListedAs>[0]) => wanted === 'ALL' || isListedAs(status, wanted)
  const swaps = swapsAt(me, side).filter(swap => !isLapsed(swap))
  const hasSwap = ({swapId}: KeptRequest) => swaps.some(({id}) => id === swapId)
  const open = requestsAt(me, side).filter(one => !hasSwap(one) && isWanted(requestStatus(me, one)))
  const other = side === 'ownerId' ? 'askerId' : 'ownerId'
  // What is gone would keep the others from being sent.
  const accepted = open.filter(one => one.status === 'ACCEPTED' && !faultIn([one]))
  const partners = new Set(accepted.map(one => one[other]))
  return [
    ...open.filter(({status}) => status !== 'ACCEPTED').map(one => requestFor(me, one)),
    ...[...partners].map(partner => {
      const requests = accepted.filter(one => one[other] === partner).map(one => requestFor(me, one))
      return {id: requests[0]!.id, type: 'REQUESTS_GROUP' as const, requests}
    }),
    ...swaps.filter(swap => isWanted(statusOf(swap))).map(swap => swapFor(me, swap)),
  ]
}
