import type {Charity, DonationActivityItem} from '@/api/records/charities'
import type {Page} from '@/api/records/common'
import {call, tokenOf} from '@/testing/server'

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
    {type: 'RESELL_FOR_CHARITY', count: 2},
    {type: 'SEND_BY_POST', count: 17},
    {type: 'CHARITY_SHOPS', count: 1},
  ])
  expect(await activity('?active=false')).toEqual([{type: 'MICRO_DONATION', count: 1}])
  expect(await activity('?active=true', await tokenOf('eve'))).toEqual([])
  expect((await call('GET', 'api/schools/activity?active=true', undefined, ada)).data).toEqual([])

  const last = (await activity('/SEND_BY_POST?active=true&page=2&per_page=15')) as Page<DonationActivityItem>
  expect(last).toMatchObject({info: {total_items: 17, total_pages: 2}})
  expect(last.items.map(({items}) => items?.length)).toEqual([4, 5])
})
