import type {Page} from '@/api/records/common'
import type {Coupon, IssuedCoupon} from '@/api/records/coupons'
import {call, tokenOf} from '@/testing/server'

test.each([
  ['?page=1&per_page=30', 35, 30],
  ['?page=2&per_page=30', 35, 5],
  ['?page=1&per_page=30&phrase=shoes', 1, 1],
  ['/brands/71?page=1&per_page=30', 3, 3],
])('coupons%s are %i, here %i', async (path, total_items, page_count) => {
  const {data} = await call('GET', `api/coupons${path}`, undefined, await tokenOf('eve'))
  expect((data as Page<Coupon>).info).toMatchObject({total_items, page_count})
})

test('a member sees the codes that were issued to them', async () => {
  const issued = async (name: string) => {
    const {data} = await call('GET', 'api/coupons/issued?page=1&per_page=30', undefined, await tokenOf(name))
    return (data as Page<IssuedCoupon>).items.map(({code, used}) => [code, used])
  }
  expect(await issued('ada')).toEqual([
    ['SAVE10', false],
    ['SHOE20', true],
  ])
  expect(await issued('eve')).toEqual([])
})
