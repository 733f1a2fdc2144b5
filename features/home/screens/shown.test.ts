import type {Params} from '@/ui/screen'
import {enterScreen, followParams, type Shown} from './shown'

const searching: Shown = {
  tab: 'second-life',
  browseList: 'new',
  filters: [],
  searchPhrase: 'coat',
  reloadBrowse: false,
  reloadWardrobes: false,
}
const ama = {defaultBrandId: 7, defaultBrandName: 'Ama'}

test.each<[string, Params<'MainScreen'>, Partial<Shown>]>([
  ['nothing named, nothing changed', undefined, searching],
  ['parameters without a tab leave the one that shows', {forceNewStoreFill: true}, searching],
  ['no tab is home', {tab: null}, {tab: 'home', searchPhrase: 'coat'}],
  ['wardrobes', {tab: 'other-wardrobes'}, {tab: 'other-wardrobes'}],
  ['care', {tab: 'second-life'}, {tab: 'second-life'}],
  ['any other tab lies within Browse', {tab: 'pre-loved'}, {tab: 'discover', browseList: 'pre-loved'}],
  ['Browse itself keeps its list', {tab: 'discover'}, {tab: 'discover', browseList: 'new'}],
  [
    'a brand ends the search',
    {tab: 'discover', ...ama},
    {brand: {id: 7, name: 'Ama'}, filters: undefined, searchPhrase: null},
  ],
  ['a new search outlives the brand', {tab: 'new', ...ama, searchPhrase: 'hat'}, {searchPhrase: 'hat'}],
])('%s', (_, params, expected) => {
  expect(followParams(searching, params)).toMatchObject(expected)
})

test.each<[string, Params<'MainScreen'>, string | undefined, Shown['tab'], boolean]>([
  ['the same sign-in changes nothing', undefined, 'now', 'second-life', false],
  ['a first one starts at home', undefined, undefined, 'home', false],
  ['a first one opens the tab it was sent to', {tab: 'second-life'}, undefined, 'second-life', false],
  ['another one reloads the tabs', undefined, 'old', 'home', true],
  ['a reload opens Browse each time', {reload: true}, 'now', 'discover', true],
  ['a reload with another sign-in ends at home', {reload: true}, 'old', 'home', true],
])('%s', (_, params, before, tab, reload) => {
  const entered = enterScreen(searching, params, {token: 'now', before})
  expect(entered).toMatchObject({tab, reloadBrowse: reload, reloadWardrobes: reload})
})
