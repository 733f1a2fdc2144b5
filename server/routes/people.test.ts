import type {PublicProfile, UserRow} from '@/api/records/people'
import {address, call, tokenOf} from '@/testing/server'
import {data} from '../data'
import {areFriends, befriend, withUsername} from '../records/people'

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
