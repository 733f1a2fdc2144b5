import type {Order, OrderItem, Parcel, SwapOrder, SwapRequest} from '@/api/records/orders'
import {data, later} from '../data'
import {carriers, paymentMethods} from '../fixtures/delivery'
import type {KeptRequest, KeptSwap, Line, PlacedOrder} from '../fixtures/orders'
import type {Member} from '../fixtures/members'
import {openPage} from './openPage'
import {ownerOf} from './people'
import {existing} from '../refusals'
import {totalsOf} from './prices'
import {nameOfStatus} from './statuses'

const itemOf = ({id, name, image, price}: Line): OrderItem => ({id, name, image, img: image, price, currency: 'GBP'})

export const statusOf = <S>({steps}: {steps: {status: S}[]}) => steps.at(-1)!.status

export const reach = <S>(one: {steps: {status: S; created_at: string}[]}, status: S) =>
  one.steps.push({status, created_at: new Date().toISOString()})

const day = 10_000
/** Who has printed the label posts the parcel the next day, and it arrives a day later. Days are short here. */
export const post = (
  parcel: Pick<KeptSwap, 'steps'>,
  ready: 'TO_BE_SENT' | 'TO_SENT',
  move: (status: 'SENT' | 'DELIVERED') => unknown,
) => {
  if (statusOf(parcel) === 'COMPLETE_PAYMENT') reach(parcel, ready)
  later(day, () => {
    // It may have been printed twice, or have been received meanwhile.
    if (statusOf(parcel) !== ready) return
    move('SENT')
    later(day, () => statusOf(parcel) === 'SENT' && move('DELIVERED'))
  })
}

const onItsWay = ['COMPLETE_PAYMENT', 'PAID', 'TO_BE_SENT', 'TO_SENT', 'SENT', 'DELIVERED']
export const isPaid = (swap: KeptSwap) => onItsWay.includes(statusOf(swap))
/** The two members meet, so that it needs no label. */
export const isInPerson = (swap: KeptSwap) => statusOf(swap) === 'TO_BE_COLLECTED'

const hasParcel = (carrierId: number) => carriers.find(({id}) => id === carrierId)?.type !== 'COLLECT'
const parcelOf = (id: number, status: string, carrierId: number): Parcel | undefined =>
  hasParcel(carrierId) && onItsWay.includes(status)
    ? {labels: [{number: `VP${id}0417GB`, tracking: `/outside/parcel-${id}`}]}
    : undefined

/** What was said about an order or a swap: to the support team by who looks at it, and in its rating. */
const said = (me: Member, {orderId, swapId}: {orderId?: number; swapId?: number}) => {
  const isAbout = (one: {orderId?: number; swapId?: number}) => one.orderId === orderId && one.swapId === swapId
  const discussion = data.discussions.find(one => isAbout(one) && one.ownerId === me.id)
  const rating = data.ratings.find(isAbout)
  return {
    discussion: discussion && {id: discussion.id},
    rating: rating && {value: rating.value, comment: rating.comment},
  }
}

/** An order as one of its parties sees it. */
export const orderFor = (me: Member, order: PlacedOrder): Order => {
  const {id, steps, lines, sellerId, carrierId, methodId} = order
  const status = statusOf(order)
  const seller = ownerOf(sellerId)
  const carrier = carriers.find(one => one.id === carrierId)
  const value = lines.reduce((sum, {price, quantity = 1}) => sum + price * quantity, 0)
  const costs = totalsOf([{seller: seller.username, value}], carrier)
  return {
    id,
    status,
    status_name: nameOfStatus(status),
    created_at: steps[0]!.created_at,
    buyer: ownerOf(order.buyerId),
    seller,
    carrier: {name: carrier?.name, qrcode: false, label: hasParcel(carrierId)},
    parcel: parcelOf(id, status, carrierId),
    payment_method: {name: paymentMethods.find(one => one.id === methodId)?.label ?? undefined},
    payment_method_id: methodId,
    ...costs,
    // A bill also says what was free.
    shipping: costs.shipping || '0.00',
    buyer_protection: costs.buyer_protection || '0.00',
    payment_fee: costs.payment_fee || '0.00',
    items: lines.map(line => ({
      ...itemOf(line),
      quantity: line.quantity ?? 1,
      sum_price: line.price * (line.quantity ?? 1),
      charity: order.forCharity,
      school: false,
      presell: line.offerId !== undefined,
    })),
    item: itemOf(lines[0]!),
    price: value,
    currency: 'GBP',
    ...said(me, {orderId: id}),
  }
}

export const isOpen = ({status}: KeptRequest) => status === 'WAIT_FOR_ACCEPT' || status === 'TO_BE_ACCEPTED'

/** Whose turn it is, each side sees from its own end. */
export const requestStatus = (me: Member, request: KeptRequest) => {
  if (!isOpen(request)) return request.status
  return request.ownerId === me.id ? 'TO_BE_ACCEPTED' : 'WAIT_FOR_ACCEPT'
}

export const requestFor = (me: Member, request: KeptRequest): SwapRequest => {
  const {id, created_at, ownerId, askerId, line, swapId} = request
  const status = requestStatus(me, request)
  const swap = data.swaps.find(one => one.id === swapId)
  return {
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
    // Without a paid label, one can still be bought.
    swop: swap && isPaid(swap) ? {id: swap.id} : undefined,
  }
}

export const requestsOf = (swap: KeptSwap) => data.swapRequests.filter(({swapId}) => swapId === swap.id)

export const swapFor = (me: Member, swap: KeptSwap): SwapOrder => {
  const {id, steps} = swap
  const status = statusOf(swap)
  const status_name = nameOfStatus(status)
  // Lists show a swap by its requests, whose own story is over.
  const requests = requestsOf(swap).map(request => ({...requestFor(me, request), status_name}))
  const [first] = requests
  return {
    id,
    type: 'SWOP',
    status,
    status_name,
    created_at: steps[0]!.created_at,
    sender: first?.receiver ?? {},
    receiver: first?.sender ?? {},
    requests,
    items: requests.map(({item}) => item),
    price: requests.reduce((sum, {price}) => sum + Number(price), 0),
    currency: 'GBP',
    parcel: parcelOf(id, status, swap.carrierId),
    pending_payment: openPage('swops', id) ?? undefined,
    ...said(me, {swapId: id}),
  }
}

export type Side = 'ownerId' | 'askerId'
/** What a member was asked for, or asks for. A request ends when its swap has arrived, or is agreed on in person. */
export const requestsAt = (me: Member, side: Side) =>
  data.swapRequests.filter(one => {
    const swap = data.swaps.find(({id}) => id === one.swapId)
    return one[side] === me.id && !(swap && (isInPerson(swap) || statusOf(swap) === 'DELIVERED'))
  })

export const swapsAt = (me: Member, side: Side) =>
  data.swaps.filter(swap => requestsOf(swap).some(one => one[side] === me.id))

/** An order is its parties' alone. Its id is its number, too. */
export const ownOrder = (me: Member, id: unknown) => {
  const order = data.orders.find(one => one.id === Number(id) && [one.buyerId, one.sellerId].includes(me.id))
  return existing(order, 'order')
}
/** A swap is that of both sides, too. */
export const ownSwap = (me: Member, id: unknown) => {
  const swap = [...swapsAt(me, 'ownerId'), ...swapsAt(me, 'askerId')].find(one => one.id === Number(id))
  return existing(swap, 'swap')
}
