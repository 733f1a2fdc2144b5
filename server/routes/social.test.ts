import type {CommentsPage} from '@/api/records/social'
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
