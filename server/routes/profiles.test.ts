import type {SignedIn} from '@/api/records/auth'
import type {AccountProfile} from '@/api/records/profiles'
import {address, call, tokenOf} from '@/testing/server'
import {data} from '../data'
import {withUsername} from '../records/people'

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
  ['no half address', () => 'https://[::1', 422],
  ['one from elsewhere', () => 'https://evil.example.test/pictures/people/uma.svg', 422],
])('a profile may have %s', async (_, avatar, status) => {
  const uma = await tokenOf('uma')
  const {id} = (await call('GET', 'api/core/profiles/me', undefined, uma)).data as {id: number}
  const saved = await call('PUT', `api/core/profiles/${id}`, {...form, avatar: avatar()}, uma)
  expect(saved.status).toBe(status)
})

test('a deleted profile is found by nobody, what others keep of it still opens, and its account goes on', async () => {
  const uma = await tokenOf('uma')
  const oskar = ((await call('POST', 'api/core/profiles/51/login', {}, uma)).data as SignedIn).access_data.token
  const {id} = (await call('GET', 'api/core/profiles/me', undefined, uma)).data as {id: number}
  expect(await call('DELETE', `api/core/profiles/${id}`, undefined, oskar)).toMatchObject({status: 422})
  const ada = await tokenOf('ada')
  const chat = ((await call('POST', 'api/core/chats', {to: 'oskar'}, ada)).data as {chat_id: number}).chat_id
  const write = async () => (await call('POST', `api/core/chats/${chat}/messages`, {message: 'Hello'}, ada)).data
  expect(await write()).toMatchObject({status: 'success'})
  const list = {collection_name: 'Boots', visibility: 'PRIVATE'}
  const {id: listId} = (await call('POST', 'api/core/wishlist/collections', list, oskar)).data as {id: number}
  data.wishlists.find(one => one.id === listId)!.memberIds.push(withUsername('ada')!.id)
  const shared = async () => (await call('GET', `api/core/wishlist/collections/${listId}`, undefined, ada)).status
  expect(await shared()).toBe(200)
  await call('POST', 'api/relationships/friends/invitations', {username: 'ada'}, oskar)
  const comments = 'api/comments/feed_items/12001'
  await call('POST', comments, {text: 'Lovely'}, oskar)
  const {wall} = (await call('POST', 'api/core/shares/12001', {type: 'feed_items'}, oskar)).data as {
    wall: {nanoId: string}
  }

  const gone = await call('DELETE', 'api/core/profiles/51', undefined, oskar)
  expect(gone.data).toMatchObject({user_data: {username: 'uma'}})
  expect(await call('GET', 'api/core/profiles/me', undefined, oskar)).toMatchObject({status: 401})
  expect(await shared()).toBe(404)
  expect(await call('GET', `api/wall/shared/${wall.nanoId}`)).toMatchObject({status: 404})
  expect(await write()).toMatchObject({message: 'This member has left VESK.'})
  expect(JSON.stringify((await call('GET', 'api/core/notifications', undefined, ada)).data)).not.toContain('oskar')
  expect(await call('GET', 'api/users/oskar', undefined, ada)).toMatchObject({status: 404})
  expect((await call('GET', 'api/profiles?phrase=oskar', undefined, ada)).data).toEqual({items: []})
  expect(JSON.stringify((await call('GET', comments, undefined, ada)).data)).toContain('oskar')
})

test('a save changes what it names, and refuses what cannot be', async () => {
  const uma = await tokenOf('uma')
  const profile = async () => (await call('GET', 'api/users/uma', undefined, uma)).data
  for (const key of ['name', 'profile_name'])
    expect((await call('PUT', 'api/profiles', {[key]: ' ', description: 'x'}, uma)).data).toMatchObject({
      errors: {profile_name: ['Please enter a name.']},
    })
  const wrong = {username: 'uma linen', description: 'x'.repeat(151), website: 'http://my page'}
  expect(await call('PUT', 'api/profiles', {...wrong, profile_name: 'Uma L.'}, uma)).toMatchObject({
    status: 422,
    data: {errors: {username: [expect.any(String)], description: [expect.any(String)], website: [expect.any(String)]}},
  })
  expect(await profile()).toMatchObject({name: 'Uma', description: 'Loves linen.'})
  await call('PUT', 'api/profiles', {profile_name: 'Uma L.', website: ''}, uma)
  expect(await profile()).toMatchObject({name: 'Uma L.', description: 'Loves linen.', website: null})
})
