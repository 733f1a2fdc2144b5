import type {Action} from '@reduxjs/toolkit'

import type {InitDataVersion} from '@/api/records/startup'
import {openStore, type RootState} from '@/store'
import {getInitAppDataVersions} from '@/store/initAppDataVersions'
import {fillStore} from './fillStore'

const some = [{id: 1}]
const one = {items: some}
const versions: InitDataVersion[] = [
  {action: 'Categories', version: 1},
  {action: 'Sizes', version: 1},
]
const empty = openStore().getState()
/** A device on which everything was loaded before. */
const full = {
  ...empty,
  auth: {...empty.auth, user: {id: 1, username: 'ada'}, accessData: {token: 'token'}, isLoggedIn: true},
  profileInfo: {profile: {id: 1, username: 'ada'}},
  profiles: {data: some},
  cartQuantity: {qty: 2},
  wardrobeOnMe: {...empty.wardrobeOnMe, info: {current_page: 1}},
  recommendations: {...empty.recommendations, guideList: some},
  initAppDataVersions: {items: versions},
  appConfig: {
    ...empty.appConfig,
    categories: some,
    profileGenders: some,
    colors: some,
    sizes: some,
    genders: some,
    brands: one,
    wardrobeStatuses: some,
    currencies: some,
    addProductGenders: some,
  },
  guides: one,
  deliveryMethods: one,
  paymentMethods: one,
  recommendationsHeader: one,
  selectedItemActions: one,
  takebackBanners: one,
  takebackTypes: one,
} as unknown as RootState

const started = (state: RootState, isForced?: boolean) => {
  const sent: Action[] = []
  const store = {getState: () => state, dispatch: ((action: Action) => sent.push(action)) as never}
  fillStore(store, {isForced, fillProfile: () => {}})
  return sent
}
const types = (actions: Action[]) => actions.map(({type}) => type)

const always = [
  'GET_AVAILABLE_SOCIAL_LOGIN_TYPES',
  'GET_ADD_NEW_PRODUCT_SECOND_LIFE_ICONS',
  'GET_JS_SCRIPTS',
  'GET_SHARE_USERS',
]
const check = 'GET_INIT_APP_DATA_VERSIONS'
const personal = ['GET_PROFILE_INFO', 'GET_PROFILES', 'GET_CART_QUANTITY', 'GET_WARDROBE_ON_ME', 'GET_RECOMMENDATIONS']

test.each<[string, Partial<RootState>, boolean, string[]]>([
  ['what is there is not loaded again', {}, false, [check]],
  ['unless that is asked for, which leaves the dictionaries', {}, true, personal],
  [
    'what another person left is replaced',
    {auth: {...full.auth, user: {username: 'eve'}}},
    false,
    [check, ...personal],
  ],
  [
    'an empty cart is asked for again',
    {cartQuantity: {...full.cartQuantity, qty: 0}},
    false,
    [check, 'GET_CART_QUANTITY'],
  ],
  ['a dictionary that failed to load is loaded', {guides: {items: []}}, false, [check, 'GET_GUIDES']],
])('%s', (_, change, isForced, expected) => {
  expect(types(started({...full, ...change}, isForced)).sort()).toEqual([...always, ...expected].sort())
})

test('a first start loads each dictionary once', () => {
  const loaded = types(started({...full, initAppDataVersions: {items: null}})).filter(type => !always.includes(type))
  expect(new Set(loaded).size).toBe(loaded.length)
  expect(loaded).toHaveLength(17)
})

test.each<[string, [string, number][], string[]]>([
  [
    'nothing new',
    [
      ['Categories', 1],
      ['Sizes', 1],
    ],
    [],
  ],
  [
    'a newer version',
    [
      ['Categories', 1],
      ['Sizes', 2],
    ],
    ['GET_SIZES'],
  ],
  [
    'places count, not names',
    [
      ['Sizes', 1],
      ['Categories', 1],
    ],
    [],
  ],
  [
    'a longer list',
    [
      ['Categories', 1],
      ['Sizes', 1],
      ['Brands', 1],
      ['Menu Screen', 1],
    ],
    ['GET_BRANDS', 'GET_RECOMMENDATIONS'],
  ],
  [
    'a dictionary that the app does not know',
    [
      ['constructor', 2],
      ['Sizes', 1],
    ],
    [],
  ],
])('versions: %s', (_, list, expected) => {
  const sent = started(full)
  const {payload} = sent.find(getInitAppDataVersions.match)!
  sent.length = 0
  payload.compareInitAppDataVersions?.(
    payload.oldInitAppDataVersions!,
    list.map(([action, version]) => ({action, version})),
  )
  expect(types(sent)).toEqual(expected)
})
