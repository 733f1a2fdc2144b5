import {
  addToWardrobeOnMe,
  deleteFromWardrobeOnMe,
  getWardrobeOnMe,
  moveToFirstPositionWardrobeOnMe,
  reducer,
  updateWardrobeOnMeSuccess,
  wardrobeOnMeSuccess,
} from './wardrobeOnMe'

const info = {current_page: 1, page_count: 3, total_items: 9, total_pages: 3}
const items = [{id: 1}, {id: 2}, {id: 3}]
const full = wardrobeOnMeSuccess({items, info})

test.each([
  ['a change reaches one item', updateWardrobeOnMeSuccess(2, {new: false}), [{id: 1}, {id: 2, new: false}, {id: 3}], 9],
  ['a change of an item that is not loaded', updateWardrobeOnMeSuccess(7, {new: false}), items, 9],
  ['ids of another type do not match', updateWardrobeOnMeSuccess('2', {new: false}), items, 9],
  ['a deletion', deleteFromWardrobeOnMe(2), [{id: 1}, {id: 3}], 8],
  ['a deletion on a page that is not loaded', deleteFromWardrobeOnMe(7), items, 8],
  [
    'a pinned item comes first',
    moveToFirstPositionWardrobeOnMe(3, {is_pinned: 1}),
    [{id: 3, is_pinned: 1}, {id: 1}, {id: 2}],
    9,
  ],
  ['pinning an item that is not loaded adds none', moveToFirstPositionWardrobeOnMe(7, {is_pinned: 1}), items, 9],
  ['a new item comes first', addToWardrobeOnMe({id: 4, processing: 1}), [{id: 4, processing: 1}, ...items], 10],
  ['a new item that is there already stays as it is', addToWardrobeOnMe({id: 3, processing: 1}), items, 9],
])('%s', (_, action, expected, total_items) => {
  const state = [full, getWardrobeOnMe(1, 18), action].reduce(reducer, undefined)
  expect(state).toMatchObject({items: expected, info: {total_items}, isLoading: false})
})

test('the edits leave a grouped wardrobe whole', () => {
  const groups = {Bags: [{id: 1}]}
  const edits = [
    wardrobeOnMeSuccess({items: groups, info}),
    updateWardrobeOnMeSuccess(1, {new: false}),
    deleteFromWardrobeOnMe(1),
    moveToFirstPositionWardrobeOnMe(1, {}),
    addToWardrobeOnMe({id: 2}),
  ]
  expect(edits.reduce(reducer, undefined)?.items).toEqual(groups)
})

test('the listing filter is remembered until the next list', () => {
  const listing = reducer(undefined, wardrobeOnMeSuccess({items, info, body: {shop_statuses: true}}))
  expect(listing.settings.isListing).toBe(true)
  expect(reducer(listing, full).settings.isListing).toBe(false)
})
