import type {SwapOrder} from '@/api/records/orders'
import {data, newId} from '../data'
import type {KeptRequest, KeptSwap} from '../fixtures/orders'
import {faultIn} from './faults'
import {tellOwner} from './newItems'
import {endPayments} from './openPage'
import {reach, requestsOf} from './orders'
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
