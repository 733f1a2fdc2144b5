import {act, renderHook} from '@testing-library/react-native'

import type {Styling} from '@/api/records/stylings'
import {withNavigation} from '@/testing/withStore'
import {useBoards} from './useBoards'

const item = (id: number) => ({id})
const board: Styling = {id: 41, name: 'Work', visibility: 'PRIVATE', items: [item(7), item(9)], items_count: 2}

afterEach(() => jest.restoreAllMocks())

type Boards = ReturnType<typeof useBoards>

test.each<[string, Styling, (boards: Boards) => Promise<boolean>, object]>([
  ['new items come first, each once', board, one => one.addItems(board, [9, 4]), {items: [9, 4, 7]}],
  ['another name keeps audience and items', board, one => one.rename(board, 'Office'), {name: 'Office'}],
  [
    'another audience keeps the name',
    board,
    one => one.changeVisibility(board, 'EVERYBODY'),
    {visibility: 'EVERYBODY'},
  ],
  ['an item is taken out', board, one => one.removeItem(board, 7), {items: [9]}],
  ['an item is moved', board, one => one.moveItem(board, 0, 1), {items: [9, 7]}],
  [
    'what the list did not bring, or not yet, is kept',
    {...board, name: 'Office', items: [item(12), item(7), item(9)]},
    one => one.removeItem(board, 7),
    {name: 'Office', items: [12, 9]},
  ],
])('%s', async (_, stored, change, expected) => {
  const sent: unknown[] = []
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    if (request?.method === 'GET') return new Response(JSON.stringify(stored))
    sent.push(JSON.parse(request!.body as string))
    return new Response('{"status": "success"}')
  })
  const {result} = renderHook(() => useBoards(), {wrapper: withNavigation()})
  await act(async () => expect(await change(result.current)).toBe(true))

  const others = {products: [], external_products: [], links: []}
  expect(sent).toEqual([{name: 'Work', visibility: 'PRIVATE', items: [7, 9], ...others, ...expected}])
})

test.each([
  ['is made once, though the answer got lost', true, [2, 2]],
  ['that never arrived comes with the next try, though an older one has its name', false, [1, 2]],
])('a board %s', async (_, arrives, expected) => {
  let isLost = true
  const boards = [{...board, name: 'Party'}]
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    if (request?.method === 'GET') return new Response(JSON.stringify({items: boards}))
    if (arrives || !isLost) boards.push({...board, id: boards.length, name: 'Party', items: [], items_count: 0})
    if (!isLost) return new Response('{"status": "success"}')
    isLost = false
    throw new TypeError('Network request failed')
  })
  const {result} = renderHook(() => useBoards(), {wrapper: withNavigation()})
  const counts: number[] = []
  for (const isMade of [false, true]) {
    await act(async () => expect(await result.current.create('Party')).toBe(isMade))
    counts.push(boards.length)
  }
  expect(counts).toEqual(expected)
})
