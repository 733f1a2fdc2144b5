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
