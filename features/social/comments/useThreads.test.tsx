import {act, renderHook} from '@testing-library/react-native'

import type {CommentsPage} from '@/api/records/social'
import {useThreads} from './useThreads'

const perPage = 2

/** Comments that change on the server while somebody reads them. */
const start = async (ids: number[]) => {
  const server = {ids, isDown: false}
  const asked: number[] = []
  const fetchPage = async (_: unknown, page: number): Promise<CommentsPage | undefined> => {
    asked.push(page)
    if (server.isDown) return undefined
    const items = server.ids.slice((page - 1) * perPage, page * perPage).map(id => ({id, username: '', text: ''}))
    const total_pages = Math.ceil(server.ids.length / perPage)
    const info = {current_page: page, page_count: items.length, total_items: server.ids.length, total_pages}
    return {items, info: {...info, total_comments: server.ids.length}}
  }
  const {result} = renderHook(() => useThreads(fetchPage))
  await act(() => result.current.begin())
  return {
    server,
    asked,
    result,
    more: () => act(() => result.current.load()),
    shown: () => result.current.threadOf().items.map(({id}) => id),
  }
}

test('a removal hides nothing that follows', async () => {
  const {server, result, more, shown} = await start([1, 2, 3, 4, 5])
  await more()
  server.ids = [2, 3, 4, 5]
  act(() => result.current.remove(undefined, 1))
  await more()
  expect(shown()).toEqual([2, 3, 4, 5])
})

test('what others write meanwhile repeats nothing, and pages without news are passed over', async () => {
  const {server, asked, more, shown} = await start([1, 2, 3])
  server.ids = [8, 9, 1, 2, 3]
  await more()
  expect(shown()).toEqual([1, 2, 3])
  expect(asked).toEqual([1, 2, 3])
})

test('a page that failed is asked for again', async () => {
  const {server, result, more, shown} = await start([1, 2, 3])
  server.isDown = true
  await more()
  expect(result.current.threadOf()).toMatchObject({hasFailed: true, isRunning: false})
  server.isDown = false
  await more()
  expect(shown()).toEqual([1, 2, 3])
})

test('after the loaded replies are gone, the others can still be unfolded', async () => {
  const {server, result} = await start([1, 2, 3])
  const reply = () => result.current.threadOf(7)
  act(() => result.current.change(7, () => ({isOpen: true})))
  await act(() => result.current.load(7))
  server.ids = [3]
  act(() => result.current.remove(7, 1))
  expect(reply().isOpen).toBe(true)
  act(() => result.current.remove(7, 2))
  expect(reply().isOpen).toBe(false)
  await act(() => result.current.load(7))
  expect(reply().items).toMatchObject([{id: 3}])
})

test('a reply is counted until its comment comes anew, with all its replies', async () => {
  const {result} = await start([1, 2, 3])
  act(() => result.current.restart(1))
  expect(result.current.threadOf(1).added).toBe(1)
  await act(() => result.current.reload())
  expect(result.current.threadOf(1).added).toBe(0)
})
