import * as analytics from '@/platform/analytics'
import * as attribution from '@/platform/attribution'
import {storage} from '@/platform/storage'
import * as tracking from '@/platform/tracking'
import {handleAddFirebaseLog} from './useLog'

const logged = async (name: string, params: object, {dev = false, mayTrack = true, dispatched = true} = {}) => {
  const dispatch = jest.fn()
  const toAnalytics = jest.spyOn(analytics, 'logEvent')
  const toAttribution = jest.spyOn(attribution, 'logAttribution')
  jest.spyOn(tracking, 'mayTrack').mockResolvedValue(mayTrack)
  const record = {...params}
  await handleAddFirebaseLog(name, dispatched ? dispatch : undefined, 'session-1', record, dev)
  return {
    record,
    server: dispatch.mock.calls.map(([action]) => [action.payload.name, action.payload.params.routerScreenName]),
    analytics: toAnalytics.mock.calls.map(([event]) => event),
    attribution: toAttribution.mock.calls.map(([event]) => event),
    told: toAnalytics.mock.calls[0]?.[1],
  }
}

afterEach(() => jest.restoreAllMocks())

const onHome = {routerScreenName: 'HomeScreen'}

test.each([
  [
    'everybody hears of a tap',
    'like_tap',
    {},
    {},
    {server: [['like_tap', undefined]], analytics: ['like_tap'], attribution: ['like_tap']},
  ],
  [
    'analytics counts menu events as taps',
    'open_hollin',
    {},
    {},
    {server: [['open_hollin', undefined]], analytics: ['element_click'], attribution: ['open_hollin']},
  ],
  [
    'a developer reaches the server only',
    'like_tap',
    {},
    {dev: true},
    {server: [['like_tap', undefined]], analytics: [], attribution: []},
  ],
  [
    'so does who refused to be followed',
    'like_tap',
    {},
    {mayTrack: false},
    {server: [['like_tap', undefined]], analytics: [], attribution: []},
  ],
  [
    'without a dispatch the server hears nothing',
    'like_tap',
    {},
    {dispatched: false},
    {server: [], analytics: ['like_tap']},
  ],
  [
    'tabs of the shopping screen count as screens',
    'change_tab',
    {...onHome, place: 'Menu'},
    {},
    {server: [['change_tab', 'MenuScreen']]},
  ],
  [
    'other places on it do not',
    'change_tab',
    {...onHome, place: 'Wardrobes'},
    {},
    {server: [['change_tab', 'HomeScreen']]},
  ],
])('%s', async (_, name, params, options, expected) => {
  expect(await logged(name, params, options)).toMatchObject(expected)
})

test('the record says which device it comes from, and only outside services get the session with it', async () => {
  await storage.set('deviceModel', 'Phone 3')
  await storage.set('deviceIp', '192.0.2.7')
  const {record, told} = await logged('like_tap', {value: 1})
  expect(record).toEqual({value: 1, device_model: 'Phone 3', device_id: '', device_ip: '192.0.2.7'})
  expect(told).toEqual({...record, session_id: 'session-1'})
})
