import type {PublicProfile} from '@/api/records/people'
import {namesOf} from './header/namesOf'
import {entitlementsOf, tabsOf} from './kinds'
import {reelLabel} from './reelLabel'

const account = (fields: Partial<PublicProfile>): PublicProfile => ({id: 1, username: 'ada', ...fields})

test.each<[string, Partial<PublicProfile>, string[], string[]]>([
  ['a member', {role: 'CUSTOMER'}, ['wardrobe', 'wall', 'wishlist'], []],
  [
    'a school that resells',
    {role: 'SCHOOL', SWAP: true, VIRTUAL_SCHOOL: true, TAKE_BACKS: true},
    ['offers', 'wall', 'vesk_for_good'],
    ['TAKE_BACKS', 'VIRTUAL_SCHOOL', 'SWAP'],
  ],
  ['a retailer', {role: 'EXTERNAL_SERVICE', type: 'LAUNDRY'}, ['about_us', 'wall', 'vesk_for_good'], []],
  ['a shop', {role: 'RETAILER', type: 'SHOP'}, ['offers', 'wall'], []],
  ['a charity that only takes things back', {role: 'CHARITY', TAKE_BACKS: true}, ['offers', 'wall'], ['TAKE_BACKS']],
  [
    'a charity that takes money',
    {role: 'CHARITY', TAKE_BACKS: true, MICRO_DONATIONS: true},
    ['offers', 'wall', 'donate'],
    ['MICRO_DONATIONS', 'TAKE_BACKS'],
  ],
])('%s shows what suits it', (_, fields, tabs, ways) => {
  expect(tabsOf(account(fields)).map(({key}) => key)).toEqual(tabs)
  expect(entitlementsOf(account(fields))).toEqual(ways)
})

const long = 'a_very_long_user_name'
test.each<[string, Partial<PublicProfile>, boolean, ReturnType<typeof namesOf>]>([
  [
    'twelve letters of a name stay whole',
    {name: 'Twelve chars', username: long},
    false,
    {display: 'Twelve chars', handle: `@${long}`, isHandleBig: false},
  ],
  [
    'a longer one is cut',
    {name: 'Thirteen char', username: 'ada'},
    false,
    {display: 'Thirteen cha...', handle: '@ada', isHandleBig: false},
  ],
  [
    'without a name the user name is the title',
    {username: long},
    false,
    {display: undefined, handle: '@a_very_long_use...', isHandleBig: true},
  ],
  ['but not of oneself', {username: 'ben'}, true, {display: undefined, handle: '@ben', isHandleBig: false}],
  [
    'organisations have a short name',
    {role: 'CHARITY', name: 'Harbour Trust', short_name: 'Harbour'},
    false,
    {display: 'Harbour', handle: '@ada', isHandleBig: false},
  ],
  [
    'or else the long one',
    {role: 'RETAILER', name: 'Kestrow'},
    false,
    {display: 'Kestrow', handle: '@ada', isHandleBig: true},
  ],
])('%s', (_, fields, isOwn, names) => expect(namesOf(account(fields), isOwn)).toEqual(names))

test.each([
  [24, 'x'.repeat(24)],
  [25, `${'x'.repeat(24)} ...`],
])('a story with %i letters', (length, label) => expect(reelLabel('x'.repeat(length))).toBe(label))
