import type {Id} from '../route'
import type {Amount} from './common'

/** One field of an order form; a select's `values` hold its keys and their texts in the server's order. */
export type FormRow = {
  name: string
  type: 'input' | 'select'
  title?: string
  values?: Record<string, string>
  /** What an order holds already. */
  value?: string | number | null
}

export type PaymentMethod = {
  id: Id
  /** "stripe", "paypal", or another one that the server offers. */
  name: string
  label?: string | null
  /** The card provider's key for this method. */
  public_key?: string | null
  requires_payment?: boolean
}

/** A way of delivery, as checkout and listings use it. */
export type CheckoutCarrier = {
  id: Id
  name: string
  type?: 'ADDRESS' | 'POINT' | 'COLLECT'
  price: Amount
  currency: string
  points_count?: number
  payment_methods?: PaymentMethod[]
  /** What the sender must tell. */
  sender_form?: FormRow[]
}

/** The scripts that read the pages of outside shops. */
export type PageScripts = {jquery?: string; script?: string}
