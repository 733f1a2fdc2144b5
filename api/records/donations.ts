import type {Id} from '../route'
import type {FormFields, OrderCarrier} from './checkout'
import type {Charity} from './charities'
import type {Amount, Flag, OrderStatus} from './common'
import type {TakeBack} from './takeback'

/** A donation, an upcycling order or a take-back order. */
export type ActionOrder = {
  id: Id
  number?: string
  status?: OrderStatus
  /** The status in the server's words. */
  status_name?: string
  created_at?: string
  price?: Amount
  currency?: string
  items?: {id: Id; name?: string; image?: string | null}[]
  /** How many things are sent that stand in no wardrobe. */
  items_quantity?: number
  carrier?: OrderCarrier | null
  charity?: Charity | null
  recycler?: {id?: Id; name?: string; logo?: string | null} | null
  /** The upcycled product that the order is about. */
  profile_item?: {image?: string | null; title?: string} | null
  recycler_carrier?: {logo?: string | null} | null
  /** An upcycled product that was bought at once. */
  buy_now?: Flag
  /** A payment page that is still open. */
  pending_payment?: {url?: string} | null
  parcel_type?: 'label' | 'qrcode'
  shopTextDescription?: string
  take_back?: TakeBack | null
  point?: {name?: string; street?: string; city?: string; postcode?: string} | null
  /** The partner's own page. */
  external_link?: string | null
}

/** With all that its order form needs. */
export type ActionOrderDetails = ActionOrder & {selected_carrier?: Id; carriers?: OrderCarrier[]}

export type UpcycleProduct = {id: Id; title?: string; image?: string | null; price?: Amount; currency?: string}

/** A partner that makes new things out of old clothes. */
export type Recycler = {
  id: Id
  name?: string
  logo?: string | null
  /** Drawings for light and dark screens. */
  logos?: {dark_mode: 0 | 1; url: string}[]
  title?: string
  description?: string
  upcycle_items?: UpcycleProduct[]
  carrier?: {free_shipping?: Flag} | null
}

/** An order of clothes for a charity, as far as its sender has come. */
export type NewDonation = FormFields & {charity_id?: Id; carrier_id?: Id; items_quantity?: Id}
/** The same for an upcycling partner, and the product that they shall become. */
export type NewUpcycle = FormFields & {recycler_id?: Id; carrier_id?: Id; upcycle_item_id?: Id; buy_now?: 'false'}
export type ChangedOrder = FormFields & {carrier_id: Id}
export type OrderItems = {items: readonly Id[]}
