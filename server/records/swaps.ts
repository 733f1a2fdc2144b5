import type {SwapOrder} from '@/api/records/orders'
import {data, newId} from '../data'
import type {KeptRequest, KeptSwap} from '../fixtures/orders'
import {tellOwner} from './newItems'
import {endPayments} from './openPage'
import {isInPerson, isPaid, reach, requestsOf} from './orders'
import {present} from './people'
import {faultOf} from './sales'

/** The thing is on its way, or will be handed over. A label that nobody has paid stands in nobody's way. */
export const isSettled = ({swapId}: KeptRequest) =>
  data.swaps.some(swap => swap.id === swapId && (isPaid(swap) || isInPerson(swap)))

/** Why the things of some requests can't change hands. */
export const faultIn = (requests: KeptRequest[]) =>
  requests
    .map(({ownerId, askerId, line}) =>
      present().some(({id}) => id === askerId) ? faultOf(ownerId, line) : 'This member has left.',
    )
    .find(Boolean)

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
