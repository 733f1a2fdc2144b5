import type {PublicProfile} from '@/api/records/people'
import {entitlementsOf, tabsOf} from './kinds'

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
