import type {ItemGroups, ItemOrder, WardrobeItem} from '@/api/records/wardrobe'
import {entriesOf, type WardrobeGridEntry} from '../gridEntry'

export type GroupHead = {group: string; order?: ItemOrder}
/** What the grid draws: tiles, and the heading above each group of them. */
export type GridRow = WardrobeGridEntry | GroupHead

export const isHead = (row: GridRow): row is GroupHead => 'group' in row

/** A tile can't leave its group, and a heading can't be moved. */
export const canMove = (rows: readonly GridRow[], from: number, to: number) =>
  !rows.slice(Math.min(from, to), Math.max(from, to) + 1).some(isHead)

export const rowsOf = (items: WardrobeItem[] | ItemGroups): GridRow[] => {
  // An item that was added meanwhile shifts the next page, which then begins with one that is shown already.
  const shown = new Set<number>()
  const fresh = (some: readonly WardrobeItem[]) => entriesOf(some.filter(({id}) => !shown.has(id) && shown.add(id)))
  if (Array.isArray(items)) return fresh(items)
  return Object.entries(items).flatMap(([group, some]) => [{group, order: some[0]?.order}, ...fresh(some)])
}

export const tilesOf = (rows: readonly GridRow[]) => rows.filter((row): row is WardrobeGridEntry => !isHead(row))

export const moved = (rows: readonly GridRow[], from: number, to: number) => {
  const order = rows.filter((_, index) => index !== from)
  order.splice(to, 0, rows[from]!)
  return order
}

/** The place of a tile among all tiles, counted from 0. */
export const positionOf = (rows: readonly GridRow[], index: number) => tilesOf(rows.slice(0, index)).length

export const perPage = 18
