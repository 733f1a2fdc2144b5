import {
  clearPopup,
  clearRecommendationsSuccess,
  getRecommendationsSuccess,
  reducer,
  setRecommendedBlockAsViewed,
  setRefreshRecommendationSessionId,
} from './recommendations'
import {getRecommendationsHomeSuccess, reducer as home} from './recommendationsHome'

type Page = Parameters<typeof getRecommendationsSuccess>
const entries = (...ids: number[]) => ids.map(id => ({id, meta_data: {block_id: id}}))
const page = (items: Page[0], popup?: unknown, threshold?: number, type?: string) =>
  getRecommendationsSuccess(items, 'session', popup, threshold, undefined, undefined, type)

test.each([
  [
    'every page continues the feed',
    [page(entries(1, 2)), page(entries(3))],
    {items: entries(1, 2, 3), lastPageItemsCount: 1},
  ],
  ['an answer without a list', [page(entries(1)), page(null)], {items: entries(1), lastPageItemsCount: null}],
  [
    'the guide has a list of its own',
    [page(entries(1)), page(entries(2), null, 0, 'guideScreen')],
    {items: entries(1), guideList: entries(2)},
  ],
  ['the threshold is not carried over', [page([], null, 2), page([])], {onEndReachedThreshold: 1.5, recharging: 5}],
  ['the first popup stays', [page([], 'one'), page([], 'two')], {popup: 'one'}],
  ['until it is cleared', [page([], 'one'), clearPopup(), page([], 'two')], {popup: 'two'}],
  [
    'a clear keeps the guide and the threshold',
    [page(entries(2), null, 2, 'guideScreen'), page(entries(1), 'one', 3), clearRecommendationsSuccess()],
    {items: [], popup: null, sessionID: null, guideList: entries(2), onEndReachedThreshold: 3},
  ],
  [
    'a new session drops the old one',
    [page([]), setRefreshRecommendationSessionId(true, 'other')],
    {sessionID: null, refreshRecommendationSessionId: true},
  ],
])('%s', (_, actions, expected) => {
  expect(actions.reduce(reducer, undefined)).toMatchObject(expected)
})

test('a viewed block is marked, and no other', () => {
  const {items} = [page(entries(1, 2)), setRecommendedBlockAsViewed(2)].reduce(reducer, undefined)!
  expect(items).toEqual([...entries(1), {...entries(2)[0], blockViewed: true}])
})

test('the home feed forgets its guide with the next page, and shares the clearing of popups', () => {
  const guide = getRecommendationsHomeSuccess(entries(1), 's', 'popup', 0, 0, null, 'guideScreen')
  const state = home(undefined, guide)
  expect(state).toMatchObject({items: [], guideList: entries(1), popup: 'popup'})
  expect(home(home(state, clearPopup()), getRecommendationsHomeSuccess(entries(2)))).toMatchObject({
    items: entries(2),
    guideList: [],
    popup: null,
  })
})
