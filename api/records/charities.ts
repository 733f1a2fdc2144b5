import type {Id} from '../route'
import type {Amount, OrderStatus} from './common'

/** A way of giving. */
export type DonationEntitlement =
  | 'TAKE_BACKS'
  | 'MICRO_DONATIONS'
  | 'VIRTUAL_CHARITY'
  | 'VIRTUAL_SCHOOL'
  | 'CHARITY_SHOPS'
  | 'SEND_BY_POST'
  | 'SWAP'

export type DonationTypeTile = {
  id: Id
  title: string
  description?: string
  img?: string | null
  entitlement?: DonationEntitlement | null
  free_shipping?: boolean
  /** Opened where there is no way of giving. */
  link?: {screen?: string; params?: Record<string, unknown>} | null
}

/** A charity or school that receives donations. */
export type Charity = {
  /** The id of its account. */
  id: Id
  username?: string
  name?: string
  company_name?: string
  description?: string
  logo?: string | null
  /** Its own page for small gifts of money. */
  micro_donations_url?: string | null
  external_link?: string | null
}

/** The charity or school that a listing supports. */
export type Supported = {id?: Id; name?: string; company_name?: string; username?: string; logo?: string | null}

export type DonationActivityType =
  | 'RESELL_FOR_CHARITY'
  | 'RESELL_FOR_SCHOOL'
  | 'SWAP'
  | 'MICRO_DONATION'
  | 'CHARITY_SHOPS'
  | 'SEND_BY_POST'
export type DonationActivityCount = {type: DonationActivityType; count: number}
/** One thing that a person gave. Its kind says which members it has. */
export type DonationActivityItem = {
  /** The wardrobe item's own where it is sold for somebody. */
  id: Id
  created_at?: string
  name?: string
  image?: string | null
  charity?: Charity | null
  school?: Charity | null
  actual_currency?: string
  actual_price?: Amount
  /** The sale of the item. */
  order?: {status?: OrderStatus} | null
  status?: OrderStatus
  items?: {id: Id; image?: string | null}[]
  /** The amount given, in pounds. */
  value?: Amount
}
