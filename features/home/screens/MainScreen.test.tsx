import {act, render} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {setLoader} from '@/store/loader'
import {withNavigation} from '@/testing/withStore'
import {MainScreen} from './MainScreen'

jest.mock('./MainTabs', () => ({MainTabs: () => null}))

test.each([
  ['what a sign-in has covered is free again', true, false],
  ['whoever uploads a photo meanwhile still waits for that', false, true],
])('soon after the main screen has opened, %s', (_, isProfileLoading, isLoading) => {
  jest.useFakeTimers()
  const store = openStore()
  store.dispatch(authSuccess({id: 1}, {token: 'mine'}))
  render(<MainScreen {...({} as Parameters<typeof MainScreen>[0])} />, {wrapper: withNavigation(store)})
  store.dispatch(setLoader(true, isProfileLoading))
  act(() => jest.advanceTimersByTime(5000))
  expect(store.getState().loader.isLoading).toBe(isLoading)
  jest.useRealTimers()
})
