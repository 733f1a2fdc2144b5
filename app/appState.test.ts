import * as device from '@/platform/device'
import {store} from '@/store'
import {getSession} from '@/store/sessions'
import {shared} from '@/testing/platform/sharedArea'
import {handleAppStateChange} from './appState'

afterEach(() => jest.restoreAllMocks())

test.each([
  ['begins with the first return', undefined, 1],
  ['goes on for an hour', 3_600_000, 0],
  ['is renewed later', 3_600_001, 1],
])('a session %s', async (_, away, renewed) => {
  jest.useFakeTimers({now: 2e12})
  if (away) {
    await handleAppStateChange('background')
    jest.setSystemTime(2e12 + away)
  }
  await handleAppStateChange('inactive')
  const dispatch = jest.spyOn(store, 'dispatch')
  await handleAppStateChange('active')
  expect(dispatch.mock.calls.filter(([action]) => getSession.match(action))).toHaveLength(renewed)
})

test('the screen that the share extension asks for is taken once', async () => {
  jest.replaceProperty(device, 'appPlatform', 'ios' as never)
  shared.set('savedData', JSON.stringify({screen: 'ProfileScreen', params: {tab: 'WARDROBE'}}))
  await handleAppStateChange('active')
  expect(store.getState().deeplinkShareScreen).toEqual({screen: 'ProfileScreen', params: {tab: 'WARDROBE'}})
  expect(JSON.parse(shared.get('savedData')!)).toMatchObject({auth: {isLoggedIn: false}, screen: null, params: null})
})
