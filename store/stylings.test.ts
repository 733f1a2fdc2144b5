import {
  clearStylingsSuccess,
  getStylings,
  reducer,
  removeStyling,
  removeStylingSuccess,
  stylingsSuccess,
  updateStylingSuccess,
} from './stylings'
import * as wall from './wallPosts'

const info = (current_page: number) => ({current_page, page_count: 1, total_items: 3, total_pages: 3})
const page = (at: number, ...ids: number[]) => stylingsSuccess({items: ids.map(id => ({id})), info: info(at)})

test.each([
  ['a later page continues the list', [page(1, 1), page(2, 2)], [{id: 1}, {id: 2}], false],
  ['page 1 starts it over', [page(1, 1), page(2, 2), page(1, 3)], [{id: 3}], false],
  ['a removal', [page(1, 1, 2), removeStyling(1), removeStylingSuccess(1)], [{id: 2}], false],
  ['a change', [page(1, 1, 2), updateStylingSuccess(2, {comments: 5})], [{id: 1}, {id: 2, comments: 5}], false],
  ['a clear leaves the loading flag', [page(1, 1), getStylings(1, 10), clearStylingsSuccess()], [], true],
])('stylings: %s', (_, actions, items, isLoading) => {
  expect(actions.reduce(reducer, undefined)).toMatchObject({items, isLoading})
})

const post = {id: 1, target_type: 'POST' as const, target: {id: 5}}
test.each([
  ['there is no list before the first answer', [wall.getWallPosts()], null, true],
  ['a failure leaves the loading flag', [wall.getWallPosts(), wall.getWallPostsFail()], null, true],
  ['a later page may come first', [wall.getWallPostsSuccess({items: [post], info: info(2)})], [post], false],
  ['a clear ends the loading', [wall.getWallPosts(), wall.clearWallPostsSuccess()], [], false],
])('wall: %s', (_, actions, items, isLoading) => {
  expect(actions.reduce(wall.reducer, undefined)).toMatchObject({items, isLoading})
})
