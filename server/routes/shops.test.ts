import type {ReturnsBrand} from '@/api/records/shops'
import type {PastFeedback} from '@/api/records/support'
import {address, call, tokenOf} from '@/testing/server'

test.each([
  ['', 6, 2],
  ['?phrase=no', 1, 1],
  ['?phrase=zz', 0, 0],
])('returns%s finds %i brands, %i of them in the wardrobe', async (query, count, own) => {
  const {data} = await call('GET', `api/returns/brands${query}`, undefined, await tokenOf('ada'))
  const {items} = data as {items: ReturnsBrand[]}
  expect(items).toHaveLength(count)
  expect(items.filter(({wardrobe}) => wardrobe)).toHaveLength(own)
})

test('pages of partners carry whole addresses', async () => {
  const {data} = await call('GET', 'api/tests/urls', undefined, await tokenOf('ada'))
  expect(data).toContain(`${address()}/shops/northline/coat`)
  expect((await fetch(`${address()}/outside/new-return`)).status).toBe(200)
})

test('members find their own suggestions alone', async () => {
  const past = async (name: string, phrase: string) =>
    (
      (await call('GET', `api/feedbacks/past?phrase=${phrase}`, undefined, await tokenOf(name))).data as {
        items: PastFeedback[]
      }
    ).items
  expect(await past('ada', '')).toHaveLength(2)
  expect(await past('ada', 'season')).toMatchObject([{subject: 'Wardrobe'}])
  expect(await past('eve', '')).toEqual([])
})
