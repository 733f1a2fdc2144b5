import type {ListedItem} from '@/api/records/items'
import {coupons} from '../fixtures/coupons'

/** The coupon that stands on the products of a brand, and how many the brand has. */
export const couponOn = ({brand_id}: Pick<ListedItem, 'brand_id'>): Pick<ListedItem, 'coupon' | 'coupon_count'> => {
  const offered = coupons.filter(one => one.brand_id === brand_id)
  const coupon = offered.find(({label}) => label)
  return coupon ? {coupon, coupon_count: offered.length} : {}
}
