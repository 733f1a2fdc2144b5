import {data} from '../data'
import {coupons} from '../fixtures/coupons'
import {textOf} from '../input'
import {page} from '../page'
import {existing, ownRecord} from '../refusals'
import {ok, on} from '../router'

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
    return {coupon: existing(coupon, 'coupon')}
  },
})

on('getCouponsHistory', {
  GET: ({me, query}) => {
    const issued = data.issuedCoupons.filter(({ownerId}) => ownerId === me.id)
    return page(issued, query, ({id, couponId, code, used}) => {
      const coupon = coupons.find(one => one.id === couponId)!
      return {id, coupon, code, used, expire_at: coupon.expire_at, take_back: coupon.take_back}
    })
  },
})

on('toogleCouponIssuedStatus', {
  POST: ({me, params}) => {
    const code = ownRecord(me, data.issuedCoupons, params.id, 'code')
    code.used = !code.used
    return ok
  },
})
