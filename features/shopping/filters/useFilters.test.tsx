import {act, renderHook} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {choose, noFilters} from './shoppingFilters'
import {useFilters} from './useFilters'

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a search counts as saved once the server has it, and until it changes', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch')
  const {result} = renderHook(() => useFilters('shopping', noFilters.shopping), {wrapper: withStore()})
  const save = () => act(async () => void (await result.current.save()))
  await act(async () => result.current.edit(now => choose(now, 'brands', 72, 'Ama')))

  fetch.mockResolvedValueOnce(new Response('{}', {status: 500}))
  await save()
  expect(result.current).toMatchObject({isSaved: false, isThanking: false})

  fetch.mockResolvedValueOnce(new Response('{"status": "success"}'))
  await save()
  expect(result.current).toMatchObject({isSaved: true, isThanking: true})
  const {place_id, filters} = JSON.parse(String(fetch.mock.lastCall?.[1]?.body))
  expect([place_id, filters.brands.values]).toEqual([5, [72]])

  await act(async () => result.current.edit(now => choose(now, 'brands', 73, 'Bo')))
  expect(result.current.isSaved).toBe(false)
})
