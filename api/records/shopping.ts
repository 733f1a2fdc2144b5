import type {Id} from '../route'
import type {ContentBlock, LinkTarget} from './blocks'
import type {ListedItem} from './items'
import type {Brand} from './startup'
import type {Tip} from './tips'

/** A block of the feed, or a single product when the server asks for two columns. */
export type FeedEntry = (ContentBlock | ListedItem) & {
  /** Set by the app once the block was seen. */
  blockViewed?: boolean
}
export type FeedFeature = {id: Id; title: string}
export type FeedBrand = Brand & {link?: LinkTarget | null; user?: {url?: string}; generatorId?: Id}
export type FeedInfo = {
  current_page?: number
  total_pages?: number
  total_items?: number
  features?: {items?: FeedFeature[]} | null
}

export type FeedAnswer = {
  blocks?: FeedEntry[]
  items?: FeedEntry[]
  session_id?: string
  popup?: unknown
  proportions?: unknown
  onEndReachedThreshold?: number
  recharging?: number
  details?: {phrase_pages?: number}
  twoColGrid?: boolean
  info?: FeedInfo | null
  meta_data?: object | null
  brands?: FeedBrand[]
  features?: {items?: FeedFeature[]} | null
  background?: object | null
  tip?: Tip | null
  clientId?: string
}

/** A search that a person has kept. */
export type SavedFilter = {id: Id; name: string; filters: ShoppingFilters; new_items?: number}

/** The chosen ids or codes, and the labels that show them. */
export type Chosen = {values: (Id | null)[]; displayNames?: string[]}
/** What a person looks for in the shopping feeds; saved as it stands. */
export type ShoppingFilters = Partial<
  Record<
    | 'type'
    | 'categories'
    | 'sizes'
    | 'sizes_clothing'
    | 'sizes_footwear'
    | 'colors'
    | 'gender'
    | 'brands'
    | 'states'
    | 'seller'
    | 'price_from'
    | 'price_to'
    | 'sort_by'
    | 'filter_alert_id'
    | 'favorites'
    | 'admin_post_id'
    | 'tags',
    Chosen
  >
> & {
  phrase?: string | null
  selectedCategoryTreeName?: string | {values: string} | null
  twoColGridFilter?: 0 | 1
}

export type MarketplaceInfo = {
  current_page?: number
  total_pages?: number
  total_items?: number
  resell_count?: number
  swap_count?: number
  marketplace_banners?: ContentBlock | null
  /** Posts of the editors, shown between the offers. */
  admin_post?: ContentBlock | null
  share_admin_post?: ContentBlock | null
  explanation?: {static_data?: {title?: string; logo?: string; description?: string}} | null
}
export type MarketplaceAnswer = {
  items?: ListedItem[]
  info?: MarketplaceInfo
  session_id?: string
  tip?: Tip | null
}
export type NewFilter = {name: string; filters: ShoppingFilters; place_id: Id}
