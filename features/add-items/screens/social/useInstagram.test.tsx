import {act, renderHook, waitFor} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {useInstagram} from './useInstagram'

afterEach(() => jest.restoreAllMocks())

test('each page leads to the next one, also when all of them are asked for again', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    const {pathname, searchParams} = new URL(String(url))
    const at = Number(searchParams.get('next') ?? 1)
    const media = {data: [{id: at}], info: at < 3 ? {next: String(at + 1)} : {}}
    return new Response(JSON.stringify(pathname.endsWith('/media') ? media : {active_socials: ['instagram']}))
  })
  const {result} = renderHook(() => useInstagram(() => {}), {wrapper: withNavigation()})
  const media = () => result.current.account.media
  const ids = () => media().items.map(({id}) => id)
  await waitFor(() => expect(ids()).toEqual([1]))
  for (const all of [
    [1, 2],
    [1, 2, 3],
    [1, 2, 3],
  ]) {
    await act(async () => media().loadMore())
    expect(ids()).toEqual(all)
  }
  await act(async () => result.current.account.reload())
  expect(ids()).toEqual([1, 2, 3])
})
