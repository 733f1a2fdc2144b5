import type {Id} from '../route'
import type {Brand} from './startup'

/** Where a tap leads; a link without a type opens a screen. */
export type BlockLink = {
  link_type?: 'INSIDE' | 'EXTERNAL' | 'TIP' | null
  link?: LinkTarget | null
}
export type LinkTarget = {
  screen?: string
  params?: Record<string, unknown>
  path?: string
  /** The event to log when the link is followed. */
  action?: string
}

export type StaticEntry = BlockLink & {type?: string; key?: string; text?: string; title?: string; color?: string}
/** What a block of the second dashboard shows besides its items; texts called `…Html` have marks in them. */
type BlockExtras = {
  headerIcon?: string
  btnText?: string
  backgroundImage?: {normal: string; dark: string}
  tableLeftHtml?: string
  tableRightHtml?: string
  titleHtml?: string
  /** How much of the bar is full, of 100. */
  progressBarPercentage?: number
  progressBarColor?: string
  savedHtml?: string
  estimatedHtml?: string
}
/** A banner, or the post of an editor. */
export type StaticRecord = BlockLink &
  BlockExtras & {
    img?: string
    id?: Id
    type?: string
    logo?: string
    title?: string
    description?: string
  }

/** One piece of a page that the server lays out. What its items are depends on the type of the block. */
export type ContentBlock<Item = unknown> = {
  id?: Id
  meta_data?: BlockData
  items?: Item[]
  /** The one thing of a block without a list. */
  data?: Item | null
  static_data?: StaticRecord | StaticEntry[] | null
  user?: {
    id?: Id
    username?: string
    avatar?: string | null
    name?: string
    created_at?: string
    followers?: number
    following?: number
  }
  /** A block of brands to pick from. */
  brands?: Brand[]
  brands_action?: unknown[]
  actions?: {link?: LinkTarget | null}[]
}

export type BlockData = {
  block_type_name?: string
  group_block_type_name?: string
  block_id?: Id
  id?: Id
  key?: string
  title?: string
  description?: string
  color?: string
  /** Shown to guests on the guide's profile card. */
  newGuideLoggedOutAvatar?: string | null
  link?: LinkTarget | null
  actions?: {name: string; link?: LinkTarget}[]
  details?: {title?: string; description?: string}[]
  twoColGrid?: boolean
  pagination?: {total_pages: number}
  sponsored?: boolean
  stats?: {likes?: number; comments?: number}
  like?: boolean
  can_wishlist?: boolean
  can_likes?: boolean
  can_comments?: boolean
  can_shared?: boolean
}
