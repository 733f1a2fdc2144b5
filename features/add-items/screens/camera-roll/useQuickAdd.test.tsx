import {act, renderHook} from '@testing-library/react-native'

import type {LibraryAsset} from '@/platform/library'
import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withStore} from '@/testing/withStore'
import {useQuickAdd} from './useQuickAdd'

let finish = () => {}
jest.mock('@/platform/media', () => ({
  smallerPicture: (uri: string) => new Promise(done => (finish = () => done(uri))),
}))
jest.mock('@/platform/library', () => ({assetPath: async (uri: string) => uri}))

afterEach(() => jest.restoreAllMocks())

test.each([
  ['reaches the wardrobe', 1, 1],
  ['does not reach the wardrobe of whoever is signed in by then', 2, 0],
])('a photo that takes a while to be shrunk %s', async (_, next, times) => {
  jest.spyOn(console, 'log').mockImplementation()
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"items": [7]}'))
  const store = openStore()
  const signIn = (id: number) => store.dispatch(authSuccess({id, username: `member ${id}`}, {token: `${id}`}))
  signIn(1)
  const {result} = renderHook(useQuickAdd, {wrapper: withStore(store)})
  const photo: LibraryAsset = {node: {id: 'a', type: 'image/jpeg', image: {uri: 'ph://a', extension: 'jpg'}}}
  await act(async () => result.current.onAddHandler([photo], () => {}))
  await act(async () => void signIn(next))
  await act(async () => finish())
  const sent = fetch.mock.calls.filter(([url]) => String(url).endsWith('wardrobe-orders'))
  expect(sent).toHaveLength(times)
})
