import type {Id} from '../route'
import type {Amount} from './common'

/** A price that a member proposes for an item, as a message of a chat carries it. */
export type PreSellOffer = {
  id: Id
  item_id: Id
  price: Amount
  currency?: string
  status: 'PENDING' | 'ACCEPTED' | 'DECLINED' | 'CANCELED' | 'BLOCKED'
  /** The order that bought the item at this price. */
  order_number?: Id
}
