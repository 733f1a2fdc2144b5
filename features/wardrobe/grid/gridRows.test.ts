import type {WardrobeItem} from '@/api/records/wardrobe'
import {canMove, isHead, moved, nextPage, positionOf, rowsOf} from './gridRows'

const items = (...ids: number[]): WardrobeItem[] => ids.map(id => ({id}))
const shown = (rows: ReturnType<typeof rowsOf>) => rows.map(row => (isHead(row) ? row.group : row.product.id))

const flat = rowsOf(items(1, 2, 3))
const grouped = rowsOf({Bags: items(1, 2), Shoes: items(3, 4, 5)})

test('pages that overlap show no item twice', () => {
  expect(shown(rowsOf(items(1, 2, 2, 3)))).toEqual([1, 2, 3])
  expect(shown(rowsOf({Bags: items(1, 2), Shoes: items(2, 3)}))).toEqual(['Bags', 1, 2, 'Shoes', 3])
})

test.each([
  ['to the end', flat, 0, 2, [2, 3, 1], 2],
  ['to the start', flat, 2, 0, [3, 1, 2], 0],
  ['inside a group', grouped, 6, 4, ['Bags', 1, 2, 'Shoes', 5, 3, 4], 2],
  ['to the end of a group', grouped, 1, 2, ['Bags', 2, 1, 'Shoes', 3, 4, 5], 1],
])('a tile dragged %s counts all tiles before it', (_, rows, from, to, order, position) => {
  expect(canMove(rows, from, to)).toBe(true)
  expect(shown(moved(rows, from, to))).toEqual(order)
  expect(positionOf(rows, to)).toBe(position)
})

test.each([
  ['into another group', 1, 4],
  ['onto a heading', 2, 3],
  ['as a heading', 3, 3],
])('nothing is dragged %s', (_, from, to) => {
  expect(canMove(grouped, from, to)).toBe(false)
})

const info = (current_page: number, total_pages: number, total_items: number) => ({
  current_page,
  total_pages,
  total_items,
  page_count: 0,
})

test.each([
  ['the first page', info(1, 3, 40), 18, 2],
  ['a later page', info(2, 3, 40), 36, 3],
  ['the last page', info(3, 3, 40), 40, undefined],
  ['a first answer as long as two pages', info(1, 2, 40), 36, 3],
  ['an answer that held everything', info(1, 1, 40), 40, undefined],
  ['an empty wardrobe', info(1, 0, 0), 0, undefined],
  ['a list that was not asked yet', info(0, 0, 0), 0, undefined],
])('%s is followed by the right one', (_, page, loaded, next) => {
  expect(nextPage(page, loaded)).toBe(next)
})
