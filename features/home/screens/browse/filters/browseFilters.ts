import type {Gender} from '@/api/records/startup'
import type {Id} from '@/api/route'

/** One filter of Browse. Several choices are joined by commas, in the same order in both values. */
export type BrowseFilter = {
  id: number
  name: 'sort_by' | 'gender' | 'color_id' | 'brandId' | 'category' | 'item_condition' | 'price_from' | 'price_to'
  /** Translated where it shows. */
  displayName: string
  /** Empty, or the word "empty", when nothing is chosen. */
  value: Id
  displayValue: string
}

/** Everything for the member's own gender, of one brand if one is given. */
export const defaultFilters = (gender?: Gender, brand?: {id: Id; name: string}): BrowseFilter[] => [
  {id: 1, name: 'sort_by', displayName: 'Sort By', value: '', displayValue: ''},
  {id: 6, name: 'gender', displayName: 'Gender', value: gender?.id ?? '', displayValue: gender?.value ?? ''},
  {id: 2, name: 'color_id', displayName: 'Colour', value: '', displayValue: ''},
  {id: 3, name: 'brandId', displayName: 'Brands', value: brand?.id ?? '', displayValue: brand?.name ?? ''},
  {id: 4, name: 'category', displayName: 'Category', value: '', displayValue: ''},
  {id: 5, name: 'item_condition', displayName: 'Item Condition', value: '', displayValue: ''},
  {id: 7, name: 'price_from', displayName: 'Price From', value: '', displayValue: ''},
  {id: 8, name: 'price_to', displayName: 'Price To', value: '', displayValue: ''},
]

/** The chosen ids or labels of a filter. */
export const piecesOf = (value: Id) =>
  String(value)
    .split(',')
    .filter(piece => piece && piece !== 'empty')

/** What a filter is set to, or an empty text. */
export const valueOf = (filters: BrowseFilter[], name: BrowseFilter['name']) => {
  const value = String(filters.find(one => one.name === name)?.value ?? '')
  return value === 'empty' ? '' : value
}

const changed = (filters: BrowseFilter[], name: BrowseFilter['name'], value: Id, displayValue: string) =>
  filters.map(one => (one.name === name ? {...one, value, displayValue} : one))

/** Sets a filter that holds one value. */
export const setFilter = (filters: BrowseFilter[], name: BrowseFilter['name'], value: Id, label: string) =>
  changed(filters, name, value, label)

/** Adds a value to a filter that holds several, or takes it out again. */
export const toggleFilter = (filters: BrowseFilter[], name: BrowseFilter['name'], id: Id, label: string) => {
  const {value = '', displayValue = ''} = filters.find(one => one.name === name) ?? {}
  const ids = piecesOf(value)
  const labels = piecesOf(displayValue)
  const at = ids.indexOf(String(id))
  if (at < 0) return changed(filters, name, [...ids, id].join(','), [...labels, label].join(','))
  return changed(filters, name, ids.toSpliced(at, 1).join(','), labels.toSpliced(at, 1).join(','))
}

/** Empties a filter. The gender goes back to the member's own. */
export const clearFilter = (filters: BrowseFilter[], name: BrowseFilter['name'], own?: Gender) =>
  name === 'gender' ? changed(filters, name, own?.id ?? '', own?.value ?? '') : changed(filters, name, '', '')

const single = ['sort_by', 'item_condition', 'price_from', 'price_to']

export type FilterChip = {filter: BrowseFilter; at: number; label: string}

/** What is chosen beyond the gender, each value by itself. */
export const chipsOf = (filters: BrowseFilter[]): FilterChip[] =>
  filters.flatMap(filter => {
    const {name, value, displayValue} = filter
    if (name === 'gender' || !piecesOf(value).length) return []
    const labels = single.includes(name) ? [displayValue] : piecesOf(displayValue)
    return labels.map((label, at) => ({filter, at, label}))
  })

/** Takes one chosen value back. */
export const removeChip = (filters: BrowseFilter[], {filter: {name, value, displayValue}, at}: FilterChip) =>
  single.includes(name)
    ? clearFilter(filters, name)
    : changed(
        filters,
        name,
        piecesOf(value).toSpliced(at, 1).join(','),
        piecesOf(displayValue).toSpliced(at, 1).join(','),
      )
