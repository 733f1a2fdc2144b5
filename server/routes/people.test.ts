import type {ContentBlock} from '@/api/records/blocks'
import type {Page} from '@/api/records/common'
import type {Activity} from '@/api/records/notifications'
import type {PublicProfile, UserRow} from '@/api/records/people'
import {address, call, tokenOf} from '@/testing/server'
import {data} from '../data'
import {areFriends, befriend, withUsername} from '../records/people'

const get = async <T>(path: string, token?: string) => (await call('GET', path, undefined, token)).data as T
const memberId = (username: string) => withUsername(username)!.id

test('friends stay friends, whoever follows whom', async () => {
  const friendsOf = async (username: string) => {
    const {data: answer} = await call('GET', `api/users/${username}/friends?page=1&per_page=9`)
    return (answer as {items: UserRow[]}).items.map(one => one.username)
  }
  expect(await friendsOf('ada')).toEqual(['gia', 'ben', 'hal'])
  data.follows = []
  befriend(memberId('ada'), memberId('lea'))
  befriend(memberId('lea'), memberId('ada'))
  expect(await friendsOf('ada')).toEqual(['gia', 'ben', 'hal', 'lea'])
  expect(areFriends(memberId('lea'), memberId('ada'))).toBe(true)
  expect(data.friendRequests).toEqual([])
})

test('a block is put and taken back by the same request', async () => {
  const [ada, ben] = await Promise.all(['ada', 'ben'].map(name => tokenOf(name)))
  const block = (username: string) => call('POST', `api/users/${username}/block`, {}, ada)
  const seen = async () => (await call('GET', 'api/users/ada', undefined, ben)).status
  expect(await block('ben')).toEqual({status: 200, data: {blocked: true}})
  expect(await seen()).toBe(404)
  expect(await block('ben')).toEqual({status: 200, data: {blocked: false}})
  expect(await seen()).toBe(200)
  expect((await block('ada')).status).toBe(422)
})

test.each([
  ['a photo becomes', 'image/png', 200],
  ['a clip never becomes', 'video/mp4', 422],
])('%s the picture of a member', async (_, type, status) => {
  const body = new FormData()
  body.append('avatar', new File(['bytes'], 'me', {type}))
  const headers = {Authorization: `Bearer ${await tokenOf('ada')}`}
  const answer = await fetch(`${address()}/api/account/avatar`, {method: 'POST', headers, body})
  expect(answer.status).toBe(status)
  if (status !== 200) return
  const {avatar} = (await answer.json()) as {avatar: string}
  expect((await call('GET', 'api/users/ada')).data as PublicProfile).toMatchObject({avatar})
  expect(await (await fetch(avatar)).text()).toBe('bytes')
})

test('a request to be friends can be accepted until it is taken back', async () => {
  const [ada, lea, mona] = await Promise.all(['ada', 'lea', 'mona'].map(name => tokenOf(name)))
  const requests = async (token?: string) => {
    const {data: answer} = await call('GET', 'api/core/notifications?page=1&per_page=50', undefined, token)
    return (answer as Page<Activity>).items.filter(({actions}) => actions?.[0]?.button === 'Accept')
  }
  const ask = () => call('POST', 'api/relationships/friends/invitations', {username: 'mona'}, ada)
  const flags = async () => (await call('GET', 'api/users/mona', undefined, ada)).data
  await ask()
  await ask()
  const [request, ...more] = await requests(mona)
  expect(more).toEqual([])
  expect(request).toMatchObject({
    link: {params: {username: 'ada'}},
    actions: [{execute_url: expect.stringContaining(`/notifications/${request?.id}/actions/accept`)}],
  })
  expect(await flags()).toMatchObject({friendRequest: true, isFriendWith: false})
  await call('DELETE', 'api/relationships/friends?username=mona', {}, ada)
  expect(await requests(mona)).toEqual([])
  expect(await flags()).toMatchObject({friendRequest: false})
  // What lea asks is hers to take back.
  await call('DELETE', 'api/relationships/friends?username=lea', {}, ada)
  expect(await requests(ada)).toHaveLength(1)
  await call('DELETE', 'api/relationships/friends?username=ada', {}, lea)
  expect(await requests(ada)).toHaveLength(0)
})

test('accepting holds for who asked, whatever others are called, and only while they ask', async () => {
  const [ada, lea] = await Promise.all(['ada', 'lea'].map(name => tokenOf(name)))
  const accept = () => call('POST', 'api/core/notifications/2/actions/accept', {}, ada)
  const actions = () => data.activities.find(({activity}) => activity.id === 2)?.activity.actions
  await call('PUT', 'api/profiles', {username: 'leonie'}, lea)
  withUsername('gia')!.username = 'lea'
  expect(actions()).toHaveLength(1)
  expect((await accept()).data).toMatchObject({message: 'You and leonie are friends now'})
  expect(data.activities[0]?.activity.content).toBe('<b>ada</b> is your friend now')
  expect(actions()).toBeUndefined()
  expect((await accept()).status).toBe(422)
})

test("a member's name and words never become marks", async () => {
  const [ada, gia] = await Promise.all(['ada', 'gia'].map(name => tokenOf(name)))
  const mark = '<a/href="https://evil.example.test">'
  await call('PUT', 'api/profiles', {username: `${mark}win`}, ada)
  await call('POST', 'api/relationships/friends/invitations', {username: 'mona'}, ada)
  for (const {post} of data.wall) if (post) post.name = mark
  for (const board of data.boards) board.name = mark
  const {items} = await get<Page<Activity>>('api/core/notifications?page=1', await tokenOf('mona'))
  const places = ['interactions', 'recommendations?event=ADD_STYLING']
  const lists = await Promise.all(places.map(place => get<{blocks: ContentBlock[]}>(`api/core/socials/${place}`, gia)))
  const titles = lists.flatMap(({blocks}) => blocks.map(({meta_data}) => meta_data?.title))
  expect(items[0]!.content).toMatch(/^<b>&lt;a\/href=&quot;.*win<\/b> wants to be your friend$/)
  expect(titles.join()).toContain('posted “&lt;a/href')
  expect(titles.join()).not.toContain('<a')
})

test('who asks back is a friend at once', async () => {
  const ada = await tokenOf('ada')
  await call('POST', 'api/relationships/friends/invitations', {username: 'lea'}, ada)
  const {data: lea} = await call('GET', 'api/users/lea', undefined, ada)
  expect(lea).toMatchObject({isFriendWith: true, friendRequest: false})
})

test('following is counted once, and kept in the order that one gives it', async () => {
  const ada = await tokenOf('ada')
  const invite = (body: object, kind = 'followers') => call('POST', `api/relationships/${kind}/invitations`, body, ada)
  const followed = async () => {
    const {data: answer} = await call('GET', 'api/users/ada/followings?page=1&per_page=50', undefined, ada)
    return (answer as Page<UserRow>).items.map(({username}) => username)
  }
  expect((await invite({username: 'otto'})).status).toBe(422)
  expect((await invite({username: 'ada'})).status).toBe(422)
  await invite({username: 'mona'})
  await invite({username: 'mona'})
  expect((await followed()).filter(name => name === 'mona')).toEqual(['mona'])
  await invite({username: 'mona', position: 1}, 'following')
  expect((await followed()).slice(0, 3)).toEqual(['gia', 'mona', 'ben'])
  expect((await invite({username: 'uma', position: 1}, 'following')).status).toBe(422)
  await call('DELETE', 'api/relationships/followers?username=mona', {}, ada)
  expect(await followed()).not.toContain('mona')
})

test('who is blocked finds nothing of whoever blocked them, but not the other way round', async () => {
  const [ada, ben] = await Promise.all(['ada', 'ben'].map(name => tokenOf(name)))
  const found = async (path: string, token?: string) => JSON.stringify((await call('GET', path, undefined, token)).data)
  const paths = ['api/core/search/users?phrase=ada', 'api/users/gia/followers?page=1&per_page=50']
  await call('POST', 'api/users/ben/block', {}, ada)
  for (const path of paths) expect(await found(path, ben)).not.toContain('"ada"')
  expect((await call('POST', 'api/core/chats', {to: 'ada'}, ben)).status).toBe(422)
  const gift = {type: 'users', to: 'ada', message: 'Hello again'}
  expect((await call('POST', 'api/core/shares/gia', gift, ben)).status).toBe(422)
  expect((await call('GET', 'api/users/ben', undefined, ada)).data).toMatchObject({blocked: true})
  expect((await call('POST', 'api/relationships/followers/invitations', {username: 'ada'}, ben)).status).toBe(404)
  await call('POST', 'api/users/ada/block', {}, ben)
  expect(await found('api/core/blocks/sender', ben)).toContain('"ada"')
})

test('blocked members come twenty to a page', async () => {
  const uma = await tokenOf('uma')
  const {items, info} = await get<Page<UserRow>>('api/core/blocks/sender?page=2', uma)
  expect([items.length, info?.total_items]).toEqual([3, 23])
  expect((await get<PublicProfile>('api/users/agnes', uma)).blocked).toBe(true)
})

test("a person's own people are sorted by how they know them", async () => {
  const {items} = await get<Page<UserRow>>('api/core/relationships/search', await tokenOf('ada'))
  const count = (type: string) => items.filter(one => one.type === type).length
  expect([count('friends'), count('followings'), count('followers')]).toEqual([3, 19, 0])
})

test('a charity tells its short name and what it takes', async () => {
  expect(await get('api/users/harbourtrust')).toMatchObject({role: 'CHARITY', short_name: 'Harbour', takeback: true})
})
