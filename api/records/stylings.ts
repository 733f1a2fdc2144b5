import type {Id} from '../route'
import type {Amount, Visibility} from './common'
import type {ItemOwner, ItemType} from './wardrobe'

/** An outfit, which has a picture, or a board. */
export type Styling = {
  id: number
  name?: string
  slug?: string
  visibility?: Visibility
  likes?: number
  like?: boolean
  comments?: number
  image?: string | null
  image_id?: Id | null
  /** The picture in full size, shown before `image`. */
  original_image?: string | null
  data?: OutfitLayer[] | null
  owner?: ItemOwner
  items?: StylingItem[]
  /** How many items a board holds, whatever `items` brings. */
  items_count?: number
  price?: Amount
  actual_currency?: string
}

export type StylingItem = {
  id: Id
  /** The item's place in this styling. */
  styling_item_id?: Id
  type?: ItemType
  slug?: string
  url?: string | null
  styling_item_url?: string | null
  image?: string | null
  /** The picture without background that stands on the canvas. */
  used_image?: {id: Id; path: string} | null
  name?: string
  position?: number
  instagram?: boolean
  visibility?: Visibility
  like?: boolean
  likes?: number
  comments?: number
}

/** One picture on the canvas of an outfit. */
export type OutfitLayer = {
  id: Id
  path: string
  type: 'IMAGE' | 'ITEM' | 'WISHLIST_ITEM'
  image: Id
  styles: {position: 'absolute'; top: number; left: number; transform: [{scale: number}, {rotate: string}]}
  /** Counts from 1 at the bottom; a removed layer has none. */
  zIndex: number | null
  removed: boolean
}

/** An outfit as it is saved: its picture, the layers on the canvas, and the things in them. */
export type SentOutfit = {
  name: Id
  image: Id
  data: readonly OutfitLayer[]
  items: readonly Pick<OutfitLayer, 'id' | 'type' | 'image'>[]
}
/** A board as it is saved. */
export type SentBoard = {
  name: string
  visibility: Visibility
  items: readonly Id[]
  products: readonly Id[]
  external_products: readonly Id[]
  links: readonly string[]
}
