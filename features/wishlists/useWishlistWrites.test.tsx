import {act, renderHook} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {useWishlistWrites} from './useWishlistWrites'

test('a new name keeps the audience that was chosen last, whatever is on show', async () => {
  const sent: unknown[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    if (request?.method === 'GET') return new Response('{"collection_name": "Party", "visibility": "PRIVATE"}')
    sent.push(JSON.parse(request!.body as string))
    return new Response('{"status": "success"}')
  })
  const {result} = renderHook(() => useWishlistWrites(), {wrapper: withNavigation()})
  await act(async () => expect(await result.current.change(5, {collection_name: 'Ball'})).toBe(true))
  expect(sent).toEqual([{collection_name: 'Ball', visibility: 'PRIVATE'}])
  jest.restoreAllMocks()
})
