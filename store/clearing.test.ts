import type {Action} from '@reduxjs/toolkit'

import * as brands from './discoverBrandsTops'
import * as newItems from './discoverNewItems'
import * as history from './discoverSearchHistoriesProducts'
import * as guides from './guides'
import * as scripts from './jsScripts'
import * as profiles from './profiles'
import * as regions from './regions'
import * as search from './searchBlocks'
import * as social from './socialScreenData'

type Slice = (state: never, action: Action) => object
const run = (reducer: Slice, actions: Action[]) =>
  actions.reduce<object | undefined>((state, action) => reducer(state as never, action), undefined)

const item = {id: 1, name: 'Coat'}
const noPages = {current_page: 0, page_count: 0, total_items: 0, total_pages: 0}
const profile = {id: 1, name: 'Ada', active: true, default: true}
const block = {items: [], video_position: 'left' as const}

test.each([
  [
    'top brands',
    brands.reducer,
    [brands.discoverBrandsTopsSuccess({items: [item]}), brands.clearDiscoverBrandsTops()],
    {items: [item], isLoading: false},
    brands.clearDiscoverBrandsTopsSuccess(),
    {items: [], isLoading: false},
  ],
  [
    'new items',
    newItems.reducer,
    [newItems.discoverNewItemsSuccess([item], 's1'), newItems.clearDiscoverNewItems()],
    {items: [item], session_id: 's1', isLoading: false},
    newItems.clearDiscoverNewItemsSuccess(),
    {items: [], session_id: null, isLoading: false},
  ],
  [
    'search history, which waits for its next answer',
    history.reducer,
    [
      history.discoverSearchHistoriesProductsSuccess({items: [item], session_id: 's1'}),
      history.clearDiscoverSearchHistoriesProducts(),
    ],
    {items: [item], session_id: 's1', isLoading: false},
    history.clearDiscoverSearchHistoriesProductsSuccess(),
    {items: [], info: noPages, session_id: 's1', isLoading: true},
  ],
  [
    'guides',
    guides.reducer,
    [guides.getGuidesSuccess([{id: 5}]), guides.clearGuides()],
    {items: [{id: 5}]},
    guides.clearGuidesSuccess(),
    {items: []},
  ],
  [
    'scripts',
    scripts.reducer,
    [scripts.jsScriptsSuccess({script: '1'}), scripts.clearJsScripts()],
    {data: {script: '1'}},
    scripts.clearJsScriptsSuccess(),
    {data: {}},
  ],
  [
    'profiles',
    profiles.reducer,
    [profiles.getProfilesSuccess({items: [profile]}), profiles.clearProfiles()],
    {data: [profile]},
    profiles.clearProfilesSuccess(),
    {data: null},
  ],
  [
    'regions',
    regions.reducer,
    [regions.RegionsSuccess({items: [item], show: 1}), regions.clearRegions()],
    {items: [item], show: 1},
    regions.clearRegionsSuccess(),
    {items: [], show: false},
  ],
  [
    'search blocks, which grow by page 1 too',
    search.reducer,
    [search.searchBlocksSuccess({items: [block]}), search.searchBlocksSuccess({items: [block]})],
    {items: [block, block]},
    search.clearSearchBlocksSuccess(),
    {items: []},
  ],
  [
    'the social screen',
    social.reducer,
    [social.getSocialScreenData(), social.getSocialScreenDataSuccess([{id: 1}])],
    {blocks: [{id: 1}], isLoading: false, error: null},
    social.clearSocialScreenDataSuccess(),
    {blocks: [], isLoading: false, error: null},
  ],
])('only the success of a clear empties %s', (_, reducer, actions, filled, cleared, empty) => {
  expect(run(reducer, actions)).toEqual(filled)
  expect(run(reducer, [...actions, cleared])).toEqual(empty)
})
