import type {Id} from '../route'
import type {LinkTarget} from './blocks'
import type {TakeBack} from './takeback'

export type Coupon = {
  id: Id
  name?: string
  /** What stands on the picture of a product, such as "-10 %". */
  label?: string
  /** The offer in a few words. */
  short_description?: string
  thumbnail?: string | null
  /** A time without a zone: that of the device holds. */
  expire_at?: string | null
  /** The outside page where it is used. */
  destination_url?: string | null
  /** The programme through which it is earned. */
  take_back?: TakeBack | null
  used?: boolean
  brand_id?: Id
  /** The app's own screen where it is used. */
  link?: LinkTarget | null
}
export type CouponDetails = Coupon & {
  description?: string
  /** The pictures above and below the text. */
  header?: string | null
  footer?: string | null
  sites?: {url: string}[]
}

/** A code that a member got. */
export type IssuedCoupon = {
  id: Id
  coupon: Coupon
  code: string
  expire_at?: string | null
  /** The member has put it aside. */
  used?: boolean
  take_back?: TakeBack | null
}

/** The coupons of a shop whose page is open. */
export type CouponInfo = {coupon?: Coupon | null; coupon_count?: number; brand_id?: Id}
