import type {SignedIn} from '@/api/records/auth'
import type {AccountProfile} from '@/api/records/profiles'
import {address, call, tokenOf} from '@/testing/server'

const form = {name: 'Little Uma', gender_id: 162, region_id: 1}

test('a new profile belongs to its account, signs in and likes what it was given', async () => {
  const uma = await tokenOf('uma')
  const made = await call('POST', 'api/core/profiles', form, uma)
  const {id} = (made.data as {user: {id: number}}).user
  const {items} = (await call('GET', 'api/core/profiles', undefined, uma)).data as {items: AccountProfile[]}
  expect(items.map(({name}) => name)).toEqual(['Uma', 'Little Oskar', 'Little Uma'])

  const path = `api/core/profiles/${id}`
  expect(await call('POST', `${path}/login`, {}, await tokenOf('ada'))).toMatchObject({status: 404})
  const {user_data, access_data} = (await call('POST', `${path}/login`, {}, uma)).data as SignedIn
  expect(user_data).toMatchObject({id, username: 'littleuma', has_preferences_brands: false})

  const likes = {brands: [72, 70, 9999], sizes: [3, 23], gender: [162]}
  await call('POST', `${path}/preferences`, likes, access_data.token)
  await call('POST', 'api/core/preferences', {sizes_footwear: [24]}, access_data.token)
  expect((await call('GET', `${path}/preferences`, undefined, access_data.token)).data).toMatchObject({
    brands: [{id: 72}, {id: 70}],
    sizes: [{id: 3}, {id: 24}],
  })
})

test.each([
  ['its own picture', () => `${address()}/pictures/people/uma.svg`, 200],
  ['none', () => null, 200],
  ["another member's", () => `${address()}/pictures/people/ada.svg`, 422],
  ['one from elsewhere', () => 'https://evil.example.test/pictures/people/uma.svg', 422],
])('a profile may have %s', async (_, avatar, status) => {
  const uma = await tokenOf('uma')
  const {id} = (await call('GET', 'api/core/profiles/me', undefined, uma)).data as {id: number}
  const saved = await call('PUT', `api/core/profiles/${id}`, {...form, avatar: avatar()}, uma)
  expect(saved.status).toBe(status)
})
