import type {WardrobeQuery} from '@/api/records/wardrobe'
import {sortFields, type WardrobeSortMode} from '../sort/sortModes'

type View = {
  preset?: string
  /** The badge that is pressed; "" and "all" are none. */
  filter: string
  sort: WardrobeSortMode
  ignoreSort?: boolean
  allowActions: readonly string[]
  /** The user has bought something in an outside shop that they haven't looked through yet. */
  hasLastOrder?: boolean
}

/** Things that are gone keep the status under which they went. */
const filters: Record<string, WardrobeQuery> = {
  sold: {statuses: 'resell', bought: 1},
  swapped: {statuses: 'swap', swapped: 1},
  resell: {statuses: 'resell', bought: 0},
  swap: {statuses: 'swap', swapped: 0},
}

/** What the wardrobe is asked for; nothing when the filter is unknown. */
export const listBody = ({preset, filter, sort, ignoreSort, ...rest}: View): WardrobeQuery | undefined => {
  const order = ignoreSort ? undefined : sortFields(sort)
  const asked = (): WardrobeQuery | undefined => {
    if (preset) return {statuses: preset, bought: 0}
    if (!filter || filter === 'all') return {last_order_items: rest.hasLastOrder ? 0 : 1}
    if (Object.hasOwn(filters, filter)) return filters[filter]
    return rest.allowActions.includes(filter) ? {statuses: filter.toLowerCase()} : undefined
  }
  const query = asked()
  return query && {...query, item_img_size: '400x400', ...order}
}
