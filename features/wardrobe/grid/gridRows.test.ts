import type {WardrobeItem} from '@/api/records/wardrobe'
import {canMove, isHead, moved, positionOf, rowsOf} from './gridRows'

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
