import type {Id} from '../route'
import type {Amount, Flag, OrderStatus} from './common'

/** What the viewer is in an order or swap. */
export type OrderViewType = 'BOUGHT' | 'SOLD' | 'OFFER' | 'REQUEST'
export type OrderKind = 'resell' | 'swap'
export type OrderParty = {username?: string; avatar?: string | null}
/** The tracking number, and the carrier's page that follows it. */
type ParcelLabel = {number: string; tracking: string}
export type Parcel = {labels?: ParcelLabel[]}
/** A shipping label to print. */
export type Label = {link: string}
type Discussion = {id: Id}
type Rating = {value?: number; comment?: string}
type PendingPayment = {url?: string}
/** A step that an order has reached. */
export type StatusEntry = {id: Id; name: string; created_at: string}

/** What a row's price is read from; the first that is set and not 0. */
type RowPrice = {price?: Amount; items_price?: Amount; sub_total?: Amount; currency?: string}

export type OrderLine = RowPrice & {
  id: Id
  name?: string
  image?: string | null
  quantity?: number
  /** The price of the whole quantity. */
  sum_price?: Amount
  charity?: Flag
  school?: Flag
  presell?: Flag
  likes?: number
  like?: boolean
  comments?: number
}

/** The one item that stands for an order or swap. */
export type OrderItem = RowPrice & {
  id: Id
  name?: string
  img?: string | null
  image?: string | null
  likes?: number
  comments?: number
}

export type Order = {
  id: Id
  /** Tells swaps and requests apart, which stand in the same places. */
  type?: undefined
  status: OrderStatus
  /** Shown in place of `status`. */
  status_name?: string
  created_at: string
  buyer: OrderParty
  seller: OrderParty
  /** The marks say whether the seller gets a code or a label for the parcel. */
  carrier?: {name?: string; qrcode?: Flag; label?: Flag}
  parcel?: Parcel
  payment_method?: {name?: string}
  payment_method_id?: Id
  sub_total?: Amount
  shipping?: Amount
  buyer_protection?: Amount
  payment_fee?: Amount
  total?: Amount
  items?: OrderLine[]
  item?: OrderItem
  price?: Amount
  items_price?: Amount
  currency?: string
  like?: boolean
  discussion?: Discussion
  rating?: Rating
}

/** The side of a swap that a list is asked for. */
export type SwapRole = 'SENDER' | 'RECEIVER'
export type SwapRequestStatus = 'WAIT_FOR_ACCEPT' | 'TO_BE_ACCEPTED' | 'ACCEPTED' | 'DECLINED'

export type SwapRequest = RowPrice & {
  id: Id
  type: 'REQUEST'
  status: SwapRequestStatus
  status_name?: string
  created_at: string
  /** Whose item is asked for, and who sends it. */
  sender: OrderParty
  /** Who asks for it. */
  receiver: OrderParty
  item: OrderItem
  original_currency?: string
  /** Made with the first shipping label. */
  swop?: {id: Id}
}

/** Requests that one label can serve. */
type SwapRequestGroup = {id: Id; type: 'REQUESTS_GROUP'; requests: SwapRequest[]}

export type SwapOrder = RowPrice & {
  id: Id
  type: 'SWOP'
  status: OrderStatus | 'PAID' | 'TO_SENT'
  status_name?: string
  created_at: string
  /** The other way round than in the swap's requests: the sender is who asked for the items. */
  sender: OrderParty
  receiver: OrderParty
  requests?: SwapRequest[]
  items?: OrderItem[]
  like?: boolean
  parcel?: Parcel
  pending_payment?: PendingPayment
  discussion?: Discussion
  rating?: Rating
}
/** Several cards of one row. */
type SwapBundle = {id: Id; type?: undefined; requests?: (SwapRequest | SwapRequestGroup)[]}
export type SwapEntry = SwapOrder | SwapRequest | SwapRequestGroup | SwapBundle

/** A filter above a list of orders. */
export type StatusChip = {
  name: string
  /** Null shows everything. */
  key: string | null
  /** Which of its two lists a swap screen asks. */
  type?: 'SWAP' | 'SWAP_REQUEST' | null
}

/** What one member wrote about another. */
export type Review = {id?: Id; username: string; avatar?: string | null; comment?: string; created_at: string}
