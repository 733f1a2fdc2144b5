import type {Id} from '../route'
import type {Amount} from './common'
import type {ChosenCarrier} from './wardrobe'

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
export type NewOffer = {
  item_id: Id
  /** With two decimals. */
  price: string
  currency: string
  /** The member who gets it. */
  recipient?: string
  /** Only from a seller whose item has no way of delivery yet. */
  data?: OfferedDelivery
}
export type OfferedDelivery = {carriers: ChosenCarrier[]}
