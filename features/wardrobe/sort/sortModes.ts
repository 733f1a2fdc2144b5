import type {WardrobeQuery} from '@/api/records/wardrobe'

/** How a wardrobe can be sorted; most of them put it in groups. */
export const sortModes = ['default', 'categories', 'orders', 'brands', 'sites', 'position', 'external_orders'] as const
export type WardrobeSortMode = (typeof sortModes)[number]

/** What a request for the wardrobe says of its order. */
export const sortFields = (mode: WardrobeSortMode): WardrobeQuery =>
  mode === 'default' || mode === 'position' ? {sort: 'position', direction: 'asc'} : {sort: mode}
