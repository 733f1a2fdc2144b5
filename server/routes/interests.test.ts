import type {InterestPreferences} from '@/api/records/interests'
import {call, tokenOf} from '@/testing/server'

test("a person's interests", async () => {
  const {data} = await call('GET', 'api/core/preferences', undefined, await tokenOf('ada'))
  const {brands, sizes, categories, types} = data as InterestPreferences
  expect([brands?.length, sizes?.length, categories?.length, types?.length]).toEqual([7, 2, 1, 1])
})

test('what is left out of changed interests stays', async () => {
  const ada = await tokenOf('ada')
  await call('POST', 'api/core/preferences', {brands: [], types: ['Vintage']}, ada)
  const {data} = await call('GET', 'api/core/preferences', undefined, ada)
  expect(data).toMatchObject({brands: [], types: [{value: 'Vintage'}], categories: [{}], sizes: [{}, {}]})
})
