import type {Kind} from '../kinds'
import {choiceMode, choiceQuery} from './choose/choiceMode'
import type {Way} from './findWay'
import {selectionPreset} from './select/selectionPreset'

test.each<[string, Kind, Way, string | undefined]>([
  ['an activity', 'charity', {entitlement: 'RESELL_FOR_CHARITY'}, 'Resell for charity'],
  ['a tile with its usual title', 'charity', {selectedDonationType: 'Micro-donation'}, 'Micro-donation'],
  [
    'a tile with a new title',
    'charity',
    {selectedDonationType: 'Sell and give', entitlement: 'VIRTUAL_CHARITY'},
    'Resell for charity',
  ],
  [
    'a title and a code that disagree',
    'charity',
    {selectedDonationType: 'Free post donation', entitlement: 'MICRO_DONATION'},
    'Micro-donation',
  ],
  ['a swap', 'school', {entitlement: 'SWAP'}, 'Swap'],
  ['nothing', 'charity', {}, undefined],
])('%s tells for what somebody is chosen', (_, kind, way, title) => {
  expect(choiceMode(kind, way)?.title).toBe(title)
})

test('who swaps chooses among the schools for which things are sold', () => {
  expect(choiceQuery('school', choiceMode('school', {entitlement: 'SWAP'})!)).toEqual({
    MICRO_DONATIONS: '0',
    VIRTUAL_SCHOOL: '1',
    SEND_BY_POST: '0',
    CHARITY_SHOPS: '0',
    type: 'donation',
  })
})

test.each<[string, Kind, Way, string]>([
  [
    'a sale before a parcel',
    'charity',
    {selectedDonationType: 'Resell for charity', entitlement: 'SEND_BY_POST'},
    'resell_for_charity',
  ],
  ['a parcel', 'charity', {entitlement: 'SEND_BY_POST'}, 'donate_external'],
  ['a swap', 'school', {selectedDonationType: 'Swap'}, 'swap_for_school'],
  ['nothing for a tile that is none of these', 'charity', {selectedDonationType: 'Free', entitlement: null}, ''],
])('items are selected for %s', (_, kind, way, action) => {
  expect(selectionPreset(kind, way)).toBe(action)
})
