import type {CommentsPage} from '@/api/records/social'
import type {SharedPost, SharedWall} from '@/api/records/wall'
import {call, tokenOf} from '@/testing/server'

const get = async <T>(path: string, token?: string) => (await call('GET', `api/${path}`, undefined, token)).data as T

test('comments come page by page, each with its replies, and count all of them', async () => {
  const ada = await tokenOf('ada')
  const read = (path: string) => get<CommentsPage>(`comments/items/${path}`, ada)
  const pages = await Promise.all([1, 2, 3].map(page => read(`401?page=${page}`)))
  const all = pages.flatMap(({items}) => items)
  expect(pages.map(({items}) => items.length)).toEqual([15, 15, 4])
  expect(pages[0]!.info).toMatchObject({total_pages: 3, total_comments: 40})
  expect(all[0]).toMatchObject({username: 'gia', repliesCount: 3, marks: [{mark: '@eve', username: 'eve'}]})
  expect(all.filter(({username, repliesCount}) => username === 'ada' && repliesCount === 3)).toHaveLength(1)

  const replies = await Promise.all([1, 2].map(page => read(`401/${all[0]!.id}/replies?page=${page}`)))
  expect(replies.map(({items}) => items.length)).toEqual([2, 1])
  // The comment that a notification is about comes first; a reply brings the one that it answers.
  expect((await read(`401?page=1&comment=${all[20]!.id}`)).items[0]!.id).toBe(all[20]!.id)
  expect((await read(`401?page=1&comment=${replies[1]!.items[0]!.id}`)).items[0]!.id).toBe(all[0]!.id)
  expect((await read('402')).items).toEqual([])
})

test('what is said about a private item stays private', async () => {
  const [ada, gia] = await Promise.all(['ada', 'gia'].map(name => tokenOf(name)))
  await call('PUT', 'api/core/wardrobes/401', {visibility: 'PRIVATE'}, gia)
  const statuses = [gia, ada].map(async token => (await call('GET', 'api/comments/items/401', undefined, token)).status)
  expect(await Promise.all(statuses)).toEqual([200, 404])
})

test('a wall holds posts, things that posts share, blocks, and a kind that no app knows', async () => {
  const {items, info} = await get<SharedWall>('users/gia/wall?page=1&per_page=50')
  expect(info.total_items).toBe(27)
  expect(items[0]).toMatchObject({id: 3001, target: {id: 501, name: 'Red coat day'}})
  const posts = items.flatMap(one => (one.target_type === 'POST' ? [one.target] : []))
  const own = posts.filter(({targets}) => !targets?.length)
  expect(own).toHaveLength(18)
  expect(own.filter(one => one.images?.length === 3)).toHaveLength(1)
  expect(own.filter(one => one.items?.length)).toHaveLength(2)
  expect(own.filter(one => typeof one.created_by === 'object' && one.created_by.url)).toHaveLength(1)
  expect(posts.flatMap(({targets}) => targets?.map(({type}) => type) ?? [])).toEqual([
    'items',
    'stylings',
    'posts',
    'admin_posts',
    'blocks',
  ])
  expect(items.filter(one => one.target_type === 'BLOCK')).toHaveLength(3)
})

test.each([
  ['the entry itself', 'POST', 3005],
  ['the post that it shows', 'POST', 503],
  ['a block', 'BLOCK', 1701],
])('a wall opened for %s brings that apart, once', async (_, type, id) => {
  const read = (page: number) => get<SharedWall>(`users/gia/wall/shared/${type}/${id}?page=${page}&per_page=10`)
  const [first, ...later] = await Promise.all([1, 2, 3].map(read))
  const {shared} = first!.info
  expect([shared?.id, shared?.target.id]).toContain(id)
  expect(later.map(({info}) => info.shared)).toEqual([undefined, undefined])
  const ids = [first!, ...later].flatMap(({items}) => items.map(one => one.id))
  expect(new Set([...ids, shared?.id]).size).toBe(27)
  expect(ids).toHaveLength(26)
})

test('a shared link leads to its post, unless the owner has left', async () => {
  const read = async (ref: string) => (await get<SharedPost>(`wall/shared/${ref}`)).info.shared
  expect(await read('abc123')).toMatchObject({id: 3001, user: {username: 'gia'}})
  expect(await read('lost')).not.toHaveProperty('user')
  expect(await call('GET', 'api/wall/shared/popup')).toMatchObject({
    status: 422,
    data: {popup: 'This post can only be seen by friends.', message: 'This post can only be seen by friends.'},
  })
  expect((await call('GET', 'api/wall/shared/nothing')).status).toBe(404)
})
