import type {ActionOrder, ActionOrderDetails, Recycler} from '@/api/records/donations'
import {call, tokenOf} from '@/testing/server'

const ask = async (member: string, path: string) => call('GET', `api/core/${path}`, undefined, await tokenOf(member))

test.each([
  ['all donations', 'donations/list/all?page=1&per_page=20', [901, 902, 903, 904, 905]],
  ['new ones', 'donations/list?page=1&per_page=20&status=NEW', [901]],
  ['paid ones', 'donations/list?page=1&per_page=20&status=PAID', [903]],
  ['upcycled things', 'upcycles/list?page=1&per_page=20&status=DELIVERED', [922]],
])('kay finds %s', async (_, path, expected) => {
  const {items} = (await ask('kay', path)).data as {items: ActionOrder[]}
  expect(items.map(({id}) => id)).toEqual(expected)
})

test.each([
  [
    'an open payment page',
    901,
    {price: 2.5, pending_payment: {url: expect.stringMatching(/^http.*\/pay\//) as string}},
  ],
  ['three packages and no page', 902, {price: 7.5, pending_payment: null}],
  ['two items', 904, {items: [{id: 10030}, {id: 10031}], charity: {username: 'harbourtrust'}}],
])('a donation with %s', async (_, id, expected) => {
  expect((await ask('kay', `donations/${id}`)).data).toMatchObject(expected)
  expect((await ask('leo', `donations/${id}`)).status).toBe(404)
})

test('an order opens for editing with its form filled in', async () => {
  const {selected_carrier, carriers} = (await ask('kay', 'donations/902/edit')).data as ActionOrderDetails
  const form = carriers?.find(({id}) => id === selected_carrier)?.form
  expect(form?.find(({name}) => name === 'packages_qty')).toMatchObject({value: 3, values: {3: '3 packages'}})
})

test('the upcycling partner offers its product and its carriers', async () => {
  const {recyclers} = (await ask('kay', 'recyclers?ext=svg')).data as {recyclers: Recycler[]}
  expect(recyclers).toMatchObject([{upcycle_items: [{id: 701, title: 'Cushion', price: 15}]}])
  const path = `recyclers/${recyclers[0]!.id}/carriers`
  expect((await ask('kay', path)).data).toMatchObject({carriers: [{name: 'Free Post'}]})
})
