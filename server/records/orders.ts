import type {Order, OrderItem, Parcel, SwapEntry, SwapOrder, SwapRequest} from '@/api/records/orders'
import {data} from '../data'
import {carriers, paymentMethods} from '../fixtures/delivery'
import type {KeptRequest, KeptSwap, Line, PlacedOrder} from '../fixtures/orders'
import type {Member} from '../fixtures/members'
import {ownerOf} from './people'
import {totalsOf} from './prices'
import {isListedAs, nameOfStatus} from './statuses'

const itemOf = ({id, name, image, price}: Line): OrderItem => ({id, name, image, img: image, price, currency: 'GBP'})

export const statusOf = <S>({steps}: {steps: {status: S}[]}) => steps.at(-1)!.status

const onItsWay = ['COMPLETE_PAYMENT', 'PAID', 'TO_BE_SENT', 'TO_SENT', 'SENT', 'DELIVERED']
const parcelOf = (id: number, status: string, hasLabel = true): Parcel | undefined =>
  hasLabel && onItsWay.includes(status)
    ? {labels: [{number: `VP${id}0417GB`, tracking: `/outside/parcel-${id}`}]}
    : undefined

/** An order as one of its parties sees it. */
export const orderFor = (me: Member, order: PlacedOrder): Order => {
  const {id, steps, lines, sellerId, carrierId, methodId} = order
  const status = statusOf(order)
  const seller = ownerOf(sellerId)
  const carrier = carriers.find(one => one.id === carrierId)
  const value = lines.reduce((sum, {price}) => sum + price, 0)
  const rating = data.ratings.find(({orderId}) => orderId === id)
  const discussion = data.discussions.find(({orderId, ownerId}) => orderId === id && ownerId === me.id)
  const hasLabel = carrier?.type !== 'COLLECT'
  return {
    id,
    status,
    status_name: nameOfStatus(status),
    created_at: steps[0]!.created_at,
    buyer: ownerOf(order.buyerId),
    seller,
    carrier: {name: carrier?.name, qrcode: false, label: hasLabel},
    parcel: parcelOf(id, status, hasLabel),
    payment_method: {name: paymentMethods.find(one => one.id === methodId)?.label ?? undefined},
    payment_method_id: methodId,
    ...totalsOf([{seller: seller.username, value}], carrier),
    items: lines.map(line => ({
      ...itemOf(line),
      quantity: 1,
      sum_price: line.price,
      charity: order.forCharity,
      school: false,
      presell: false,
    })),
    item: itemOf(lines[0]!),
    price: value,
    currency: 'GBP',
    discussion: discussion && {id: discussion.id},
    rating: rating && {value: rating.value, comment: rating.comment},
  }
}

export const requestFor = ({id, status, created_at, ownerId, askerId, line, swapId}: KeptRequest): SwapRequest => ({
  id,
  type: 'REQUEST',
  status,
  status_name: nameOfStatus(status),
  created_at,
  sender: ownerOf(ownerId),
  receiver: ownerOf(askerId),
  item: itemOf(line),
  price: line.price,
  original_currency: 'GBP',
  swop: swapId ? {id: swapId} : undefined,
})

const requestsOf = (swap: KeptSwap) => data.swapRequests.filter(({swapId}) => swapId === swap.id)

export const swapFor = (swap: KeptSwap): SwapOrder => {
  const {id, steps} = swap
  const status = statusOf(swap)
  const requests = requestsOf(swap).map(requestFor)
  const [first] = requests
  return {
    id,
    type: 'SWOP',
    status,
    status_name: nameOfStatus(status),
    created_at: steps[0]!.created_at,
    sender: first?.receiver ?? {},
    receiver: first?.sender ?? {},
    requests,
    items: requests.map(({item}) => item),
    price: requests.reduce((sum, {price}) => sum + Number(price), 0),
    currency: 'GBP',
    parcel: parcelOf(id, status),
  }
}

type Side = 'ownerId' | 'askerId'
/** What a member was asked for, or asks for. A request ends when its swap has arrived. */
export const requestsAt = (me: Member, side: Side) =>
  data.swapRequests.filter(one => {
    const swap = data.swaps.find(({id}) => id === one.swapId)
    return one[side] === me.id && !(swap && statusOf(swap) === 'DELIVERED')
  })

export const swapsAt = (me: Member, side: Side) =>
  data.swaps.filter(swap => requestsOf(swap).some(one => one[side] === me.id))

/** Swaps and what may become one. Accepted requests of one member come together, since one label serves them all. */
export const swapEntries = (me: Member, side: Side, wanted: string): SwapEntry[] => {
  const isWanted = (status: Parameters<typeof isListedAs>[0]) => wanted === 'ALL' || isListedAs(status, wanted)
  const open = requestsAt(me, side).filter(({status, swapId}) => !swapId && isWanted(status))
  const other = side === 'ownerId' ? 'askerId' : 'ownerId'
  const accepted = open.filter(({status}) => status === 'ACCEPTED')
  const partners = new Set(accepted.map(one => one[other]))
  return [
    ...open.filter(({status}) => status !== 'ACCEPTED').map(requestFor),
    ...[...partners].map(partner => {
      const requests = accepted.filter(one => one[other] === partner).map(requestFor)
      return {id: requests[0]!.id, type: 'REQUESTS_GROUP' as const, requests}
    }),
    ...swapsAt(me, side)
      .filter(swap => isWanted(statusOf(swap)))
      .map(swapFor),
  ]
}
