import type {Id} from '../route'
import type {LinkTarget} from './blocks'
import type {Amount, Flag} from './common'
import type {ListedItem} from './items'
import type {ItemType} from './wardrobe'

/** What a shop's page tells about the product that it shows. */
export type PageProduct = {
  url?: string
  title?: string
  image?: string
  priceNormal?: Amount
  /** The sale price. */
  pricePromo?: Amount
  currency?: string
  category?: string
  size?: string
  color?: string
  brand?: string
}

/** One product of a shop's basket. */
export type CartProduct = {
  name: string | null
  url: string | null
  image: string | null
  price: Amount | null
  sale_price: Amount | null
  currency: 'GBP' | 'EUR' | 'USD' | null
  /** Given by the app: the place in the basket, and whether it is to be taken over. */
  id?: number
  selected?: boolean
}

/** What the server knows about the product at an address. */
export type ProductLookup = {
  /** The id by which the product is shared. */
  id?: Id
  type?: ItemType
  brand?: {id: Id; name?: string; favorite?: boolean}
  actions?: {price_alert?: boolean; wishlist?: boolean}
  price_alert?: {type?: 'MONEY' | 'PERCENT' | 'ANY_SALE'} | null
}

/** A shop's product in one of its colours. */
export type ProductVariant = Partial<Omit<ListedItem, 'link'>> & {
  /** The variant's own page. */
  link?: string
  /** This colour is the one at the address that was opened. */
  main?: boolean
  color_hex?: string | null
  color_image?: string | null
  /** The rest of the variant's details must be asked for with its own address. */
  variants_missing_info?: boolean
  isSponsored?: boolean
  sizes?: string[]
  /** HTML. */
  description?: string
}
/** The product that was asked for, or all its colours. */
export type ProductDetails = {items?: ProductVariant[]; item?: ProductVariant}

/** What is told of a thing that can't be bought any more. */
export type GoneStatus = 'SOLD' | 'UNAVAILABLE'

/** One piece of a partner's page. What it holds depends on its place. */
export type PartnerPageBlock = {
  img?: string
  /** The picture that a video shows before it plays. */
  thumbnail?: string
  video?: string
  meta_data?: {title?: string; description?: string}
  items?: {id?: Id; img?: string; title?: string; description?: string; link?: LinkTarget}[]
}
export type AlterationTile = {id: Id; img: string; description: string; link: {title: string; path: string}}
export type AlterationsPage = {meta_data?: {title?: string; description?: string}; items?: AlterationTile[]}

/** A brand with its pages for sending something back. */
export type ReturnsBrand = {
  id: Id
  name?: string
  logo?: string | null
  /** Whether the person's wardrobe holds something of the brand. */
  wardrobe: boolean
  returns: {new_url: string; track_url: string}[]
}

/** An address that was visited, with the products seen there. */
export type SiteVisit = {
  products: readonly (Partial<CartProduct> | {url: string})[]
  session_action_id: Id
  cart: Flag
  domain: string | null
  js_product_view?: Flag
}
