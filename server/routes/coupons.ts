import {data} from '../data'
import {coupons} from '../fixtures/coupons'
import {textOf} from '../input'
import {page} from '../page'
import {on, Refusal} from '../router'

const offered = (query: URLSearchParams, brand?: string) => {
  const phrase = textOf(query.get('phrase')).toLowerCase()
  const found = coupons
    .filter(({brand_id}) => !brand || String(brand_id) === brand)
    .filter(({name, short_description}) => `${name} ${short_description}`.toLowerCase().includes(phrase))
  return page(found, query)
}
on('getCoupons', {GET: ({query}) => offered(query)})
on('getCouponsByBrand', {GET: ({query, params}) => offered(query, params.id)})

on('getCouponDetails', {
  GET: ({params}) => {
    const coupon = coupons.find(({id}) => String(id) === params.id)
    if (!coupon) throw new Refusal(404, {message: 'This coupon does not exist.'})
    return {coupon}
  },
})

on('getCouponsHistory', {
  GET: ({me, query}) => {
    const {items, info} = page(
      data.issuedCoupons.filter(({ownerId}) => ownerId === me.id),
      query,
    )
    return {
      items: items.map(({id, couponId, code, used}) => {
        const coupon = coupons.find(one => one.id === couponId)!
        return {id, coupon, code, used, expire_at: coupon.expire_at, take_back: coupon.take_back}
      }),
      info,
    }
  },
})
