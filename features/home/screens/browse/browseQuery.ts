import type {BrowseTab} from '@/api/records/home'
import type {Gender} from '@/api/records/startup'
import type {Query} from '@/api/route'
import {valueOf, type BrowseFilter} from './filters/browseFilters'

/** What the lists of Browse are asked for. */
export type BrowseQuestion = {filters: BrowseFilter[]; phrase: string; sessionId?: string}

const filterKeys = [
  ['color_id', 'color_id'],
  ['brandId', 'brandId'],
  ['sort_by', 'sort_by'],
  ['category', 'category'],
  ['type', 'item_condition'],
] as const

/** The query for one page of a tab. What the tab brings itself gives way to the filters, and they to nothing. */
export const browseQuery = (
  {type, params}: Pick<BrowseTab, 'type' | 'params'>,
  page: number,
  {filters, phrase, sessionId}: BrowseQuestion,
  genders: Gender[],
): Query => {
  const ofFilters = (read: (name: BrowseFilter['name']) => string) =>
    Object.fromEntries(filterKeys.map(([key, name]) => [key, read(name)]))

  if (type === 'shopping')
    return {
      page,
      per_page: 10,
      phrase_page: page,
      ...params,
      phrase,
      ...ofFilters(name => valueOf(filters, name)),
      gender_id: valueOf(filters, 'gender') || genders.map(({id}) => id).join(','),
      price_from: valueOf(filters, 'price_from'),
      price_to: valueOf(filters, 'price_to'),
    }
  if (type === 'marketplace')
    return {
      page,
      per_page: 10,
      bought: 0,
      swapped: 0,
      size_column: 'international,uk,eu',
      session_id: sessionId,
      ...params,
      phrase,
      // Here each value stands at the place of its filter, with nothing at the others.
      ...ofFilters(name => filters.map(one => (one.name === name ? one.value : '')).join(',')),
    }
  return {}
}
