import {act, renderHook} from '@testing-library/react-native'

import * as browser from '@/platform/openInAppBrowser'
import {withNavigation} from '@/testing/withStore'
import {useConnectNetwork} from './useConnectNetwork'

jest.mock('react-native-webview', () => ({WebView: 'WebView'}))

afterEach(() => jest.restoreAllMocks())

test.each([
  ['opens for whoever waits', false, 1],
  ['opens no more for whoever has left', true, 0],
])("the network's own page %s", async (_, hasLeft, times) => {
  let answer = (_answer: Response) => {}
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise(done => (answer = done)))
  const open = jest.spyOn(browser, 'openInAppBrowser').mockResolvedValue('cancel')
  const {result, unmount} = renderHook(() => useConnectNetwork(() => {}), {wrapper: withNavigation()})
  await act(async () => void result.current.connect('tiktok'))
  if (hasLeft) unmount()
  await act(async () => answer(new Response('{"url": "https://tiktok.example.test"}')))
  expect(open).toHaveBeenCalledTimes(times)
})
