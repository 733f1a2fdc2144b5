import type {Amount, Flag} from '@/api/records/common'
import type {ItemOwner, ItemStatuses, WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {imageConstants} from '@/ui/images/imageConstants'

type Supported = {id?: Id} | null
type Listed = {collections?: unknown[]}

/** What a tile reads of the thing that it shows: an item, a product of a shop, a line of an order. */
export type GridProduct = {
  id: Id
  name?: string
  type?: string
  /** The page of a product from outside. */
  url?: string | null
  statuses?: ItemStatuses
  item?: {statuses?: ItemStatuses}
  swapped?: Flag
  bought?: Flag
  /** The server still works on it; nothing can be done with it yet. */
  processing?: Flag
  charity?: Supported
  school?: Supported
  created_by?: ItemOwner
  collections?: unknown[]
  target?: Listed
  below?: Amount | null
  price_alert_data?: {below?: Amount | null} | null
}

/** One cell of an item grid. */
export type WardrobeGridEntry<Product extends GridProduct = WardrobeItem> = {
  product: Product
  imageUrl: string
  /** What a tap does in a wishlist, where the product has no page to open. */
  itemImgClickRedirect?: (() => unknown) | null
  /** False once the user took a new product out of the set. */
  productAddNew?: boolean
  id?: Id
  wishlistItemId?: Id
}

/** The cells of a wardrobe. */
export const entriesOf = (items: readonly WardrobeItem[]): WardrobeGridEntry[] =>
  items.map(product => ({product, imageUrl: product.images?.[0]?.url || product.img || imageConstants.noPicture}))
