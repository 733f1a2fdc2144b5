import {
  changeMarketplaceSettings,
  clearCharityMarketplaceSuccess,
  clearMarketplaceSuccess,
  getCharityMarketplaceSuccess,
  getMarketplace,
  getMarketplaceFail,
  getMarketplaceSuccess,
  getSchoolMarketplaceSuccess,
  reducer,
} from './marketplace'

const offers = (...ids: number[]) => ids.map(id => ({id}))
const info = {total_pages: 2}
const general = (...ids: number[]) => getMarketplaceSuccess(offers(...ids), info, 's', {session_id: 's'})
const charity = (...ids: number[]) => getCharityMarketplaceSuccess(offers(...ids), info, 's', {})
const school = (...ids: number[]) => getSchoolMarketplaceSuccess(offers(...ids), info, 's', {})

test.each([
  [
    'each list grows by itself',
    [general(1), general(2), charity(3), charity(4), school(5)],
    {items: offers(1, 2), charityData: {items: offers(3, 4)}, schoolData: {items: offers(5)}},
  ],
  [
    'a clear leaves the lists of the others',
    [general(1), charity(2), clearMarketplaceSuccess()],
    {items: [], response: null, charityData: {items: offers(2)}},
  ],
  [
    'the charity list starts over after its clear',
    [charity(1), clearCharityMarketplaceSuccess(), charity(2)],
    {charityData: {items: offers(2)}},
  ],
  [
    'a failure keeps the offers and drops the answer',
    [general(1), getMarketplace(2), getMarketplaceFail({status: 500})],
    {items: offers(1), response: null, error: {status: 500}, isLoading: false},
  ],
  [
    'settings lie over each other',
    [changeMarketplaceSettings({scrollTop: 420}), changeMarketplaceSettings({columns: 2})],
    {settings: {scrollTop: 420, columns: 2}},
  ],
])('%s', (_, actions, expected) => {
  expect(actions.reduce(reducer, undefined)).toMatchObject(expected)
})
