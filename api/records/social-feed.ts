import type {Id} from '../route'
import type {BlockLink} from './blocks'
import type {Amount} from './common'
import type {Coupon} from './coupons'
import type {ItemImage, ItemOwner, ItemType} from './wardrobe'
import type {WallPost} from './wall'
import type {Reel} from './home'

type Paging = {debug: {pagination: {total_pages: number}}}

/** An entry of the social feed. */
export type SocialEntry = WallPost & {
  /** Its video shows products that can be bought. */
  shopping?: boolean
  images?: {shopping?: boolean}[]
}
export type SocialFeedPage = Paging & {blocks: SocialEntry[]}

export type SocialAuthor = {
  id?: Id
  /** "VESK" for a member, any other word for somebody of another network. */
  type?: string
  username?: string
  avatar?: string | null
  following?: boolean
  /** Of a sponsor. */
  logo?: string | null
  company_name?: string
}
/** A block of the wardrobes tab. Its first item decides how it is drawn. */
export type SocialFeedBlock = {
  id: Id
  meta_data?: {id?: Id; block_type_name?: string; title?: string}
  user?: SocialAuthor
  items?: SocialFeedItem[]
}
export type SocialFeedItem = BlockLink & {
  id: Id
  type?: string
  /** "USER" on a post of a member's wall. */
  sub_type?: string
  /** The page that sells it. */
  url?: string | null
  image?: string | null
  avatar?: string | null
  video?: string | null
  video_id?: Id
  video_thumbnail?: string | null
  carousel?: boolean
  images?: {id: Id; path: string; shopping?: boolean}[]
  name?: string
  price?: Amount
  sale_price?: Amount
  price_currency?: string
}
export type SocialBlocksPage = Paging & {blocks: SocialFeedBlock[]; guides?: {items?: Reel[]} | null}

/** One of the full-screen videos that follow each other. */
export type SwipeVideo = {
  id: Id
  video?: string | null
  video_thumbnail?: string | null
  /** Has the video where the record itself hasn't. */
  target?: {video?: string | null; video_thumbnail?: string | null}
  user?: SocialAuthor
  /** What a guide is called. */
  blockTitle?: string
  like?: boolean
  likes?: number
  comments?: number
}

/** A product that a video or picture shows. */
export type VisibleProduct = {
  id: Id
  type?: ItemType
  image?: string | null
  images?: ItemImage[]
  url?: string | null
  brand?: {logo?: string | null}
  brand_id?: Id
  brand_name?: string
  user?: ItemOwner
  bought?: boolean
  feature?: string | null
  feature_color?: string | null
  coupon?: Coupon | null
  coupon_count?: number
}

/** A list of the wardrobes tab. */
export type WardrobeTab = {id: Id; key: string; title: string}
