import type {Id} from '../route'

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
