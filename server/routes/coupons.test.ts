import type {Page} from '@/api/records/common'
import type {Coupon, IssuedCoupon} from '@/api/records/coupons'
import {data} from '@/server/data'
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

test('a code is put aside and taken back by its owner alone', async () => {
  const toggle = async (name: string) =>
    (await call('POST', 'api/coupons/issued/1/toggle', {}, await tokenOf(name))).status
  const issued = data.issuedCoupons.find(({id}) => id === 1)!
  expect(await toggle('ada')).toBe(200)
  expect(issued.used).toBe(true)
  expect(await toggle('eve')).toBe(404)
  expect(issued.used).toBe(true)
  expect(await toggle('ada')).toBe(200)
  expect(issued.used).toBe(false)
})
