import {act, renderHook} from '@testing-library/react-native'

import type {Styling} from '@/api/records/stylings'
import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withStore} from '@/testing/withStore'
import {useOutfit} from './useOutfit'

const outfit: Styling = {id: 53, name: '1', visibility: 'EVERYBODY'}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['an audience shows once it is saved', 200, 'PRIVATE'],
  ['an outfit that stayed public is not shown as private', 422, 'EVERYBODY'],
] as const)('%s', async (_, status, visibility) => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"message": "Not now."}', {status}))
  const store = openStore()
  store.dispatch(authSuccess({id: 1}, {token: 'mine'}))
  const {result} = renderHook(() => useOutfit({outfit}), {wrapper: withStore(store)})
  await act(() => result.current.changeVisibility(outfit, 'PRIVATE'))
  expect(result.current.asked.record).toMatchObject({visibility})
})
