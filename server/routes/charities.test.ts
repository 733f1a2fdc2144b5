import type {Charity, DonationActivityItem} from '@/api/records/charities'
import type {Page} from '@/api/records/common'
import type {ActionOrder} from '@/api/records/donations'
import type {PaymentResponse} from '@/api/records/checkout'
import {address, call, tokenOf} from '@/testing/server'
import {data} from '../data'
import {settle} from '../records/payments'
import {withUsername} from '../records/people'

test.each([
  ['charities', ['Harbour Trust', 'Paws and Claws', 'Seaview Shelter']],
  ['charities?MICRO_DONATIONS=1', ['Harbour Trust', 'Paws and Claws']],
  ['charities?MICRO_DONATIONS=0&VIRTUAL_CHARITY=1&type=donation', ['Harbour Trust']],
  ['charities?free_shipping=0', ['Harbour Trust', 'Paws and Claws']],
  ['charities?phrase=sea&APP_PROFILE=1', ['Seaview Shelter']],
  ['schools', ['Hillside School', 'Riverbank Academy']],
  ['schools?MICRO_DONATIONS=1', []],
  ['schools?allow_resell=1', ['Hillside School', 'Riverbank Academy']],
  ['charities?allow_resell=1', ['Harbour Trust']],
])('%s lists %j', async (path, names) => {
  const {data} = await call('GET', `api/${path}`)
  expect((data as Charity[]).map(({name}) => name)).toEqual(names)
})

test.each([
  ['london', [1, 2, 3]],
  ['YO1 7HH', [4]],
  ['XX9 9XX', []],
])('near %s a charity has the shops %j', async (phrase, ids) => {
  const [{id}] = (await call('GET', 'api/charities?phrase=harbour')).data as [Charity]
  const query = new URLSearchParams({phrase, radius: '10', unit: 'km', limit: '5'})
  const {points} = (await call('GET', `api/charities/${id}/points?${query}`)).data as {points: {id: number}[]}
  expect(points.map(point => point.id).toSorted()).toEqual(ids)
})

test('what a member gave is counted by kind and comes in pages', async () => {
  const ada = await tokenOf('ada')
  const activity = async (path: string, token = ada) =>
    (await call('GET', `api/core/donations/activity${path}`, undefined, token)).data
  expect(await activity('?active=true')).toEqual([
    {type: 'RESELL_FOR_CHARITY', count: 1},
    {type: 'SEND_BY_POST', count: 17},
    {type: 'CHARITY_SHOPS', count: 1},
  ])
  expect(await activity('?active=false')).toEqual([
    {type: 'MICRO_DONATION', count: 1},
    {type: 'RESELL_FOR_CHARITY', count: 1},
  ])
  expect(await activity('?active=true', await tokenOf('eve'))).toEqual([
    {type: 'RESELL_FOR_CHARITY', count: 0},
    {type: 'SEND_BY_POST', count: 0},
  ])

  const last = (await activity('/SEND_BY_POST?active=true&page=2&per_page=15')) as Page<DonationActivityItem>
  expect(last).toMatchObject({info: {total_items: 17, total_pages: 2}})
  expect(last.items.map(({items}) => items?.length)).toEqual([4, 5])
})

test('a gift of money counts once it is paid, and its page stays open until then', async () => {
  const eve = await tokenOf('eve')
  const [{id: target_id}] = (await call('GET', 'api/charities?phrase=harbour')).data as [Charity]
  const body = {method_id: '1', target_type: 'charities', target_id: String(target_id), value: '2.5', currency: 'GBP'}
  const request = {method: 'POST', headers: {Authorization: `Bearer ${eve}`}, body: new URLSearchParams(body)}
  const payment = (await (await fetch(`${address()}/api/core/payments`, request)).json()) as PaymentResponse
  const order = async () =>
    (await call('GET', `api/core/donations/${payment.targets?.[0]?.id}`, undefined, eve)).data as ActionOrder
  const given = async () => (await call('GET', 'api/core/donations/activity?active=false', undefined, eve)).data

  expect(await given()).toEqual([{type: 'MICRO_DONATION', count: 0}])
  const {status, pending_payment} = await order()
  expect([status, pending_payment?.url]).toEqual(['NEW', payment.url])
  const asOther = await call('GET', `api/core/donations/${payment.targets?.[0]?.id}`, undefined, await tokenOf('ada'))
  expect(asOther.status).toBe(404)
  settle(data.payments[0]!, 'PENDING_PAYMENT')
  expect(await order()).toMatchObject({status: 'PENDING_PAYMENT', pending_payment: null})
  expect(await given()).toEqual([{type: 'MICRO_DONATION', count: 1}])
})

test('what is listed for a school shows among the gifts to schools until the listing ends', async () => {
  const tom = await tokenOf('tom')
  const item = data.items.find(one => one.name === 'Waxed jacket')!
  const rows = async () =>
    (
      (await call('GET', 'api/schools/activity/RESELL_FOR_SCHOOL?active=true', undefined, tom))
        .data as Page<DonationActivityItem>
    ).items
  expect(await rows()).toEqual([])
  item.school = {id: withUsername('hillsideschool')!.id}
  expect(await rows()).toMatchObject([{id: item.id, name: 'Waxed jacket', charity: {username: 'hillsideschool'}}])
  item.statuses = {...item.statuses, resell: 0}
  expect(await rows()).toEqual([])
})
