import type {Id, Query} from '../route'
import type {BlockLink, ContentBlock, LinkTarget} from './blocks'
import type {Flag, PageInfo} from './common'
import type {StoryRecord} from './guide'
import type {ListedItem} from './items'

/** A list of the Browse tab, which the server names together with its address. */
export type BrowseTab = {
  id: string
  title: string
  /** 1 for the one that opens first. */
  active?: Flag
  endpoint: string
  params?: Query
  type?: 'shopping' | 'marketplace'
}
export type BrowseAnswer = {
  items?: ListedItem[]
  info?: {current_page?: number; total_pages?: number; total_items?: number}
  guides?: {items?: Reel[]} | null
}

/** The products that look like a picture. */
export type PictureSearchAnswer = {
  items?: ListedItem[]
  info?: PageInfo & {description?: string; brand?: string[]}
}

/** A story with the name and picture under which a strip shows it. */
export type Reel = StoryRecord & {name?: string; icon?: string | null}

export type CareOption = {
  type: 'ICON'
  title: string
  img: string
  link?: LinkTarget | null
  children?: {title: string; link?: LinkTarget | null}[] | null
}
/** Options and the banner are told by their type, the rest are blocks. */
export type CareEntry = CareOption | {type: 'banner'; img: string} | (ContentBlock & {type?: undefined})
export type UpcycledProduct = {image?: string | null; link?: LinkTarget | null}

/** A choice that narrows the second dashboard to one group of its blocks. */
export type HomeOption = {id: Id; title: string; color?: string; block_type_name: string}
export type HomeTile = BlockLink & {
  id?: Id
  key?: string
  title?: string
  description?: string
  img?: string | null
  color?: string
  items_count?: number
}
/** Sections of options, or tiles. */
export type UnwantedGroup = Pick<HomeTile, 'title' | 'description' | 'color'> & {
  items?: (HomeTile & {items?: HomeTile[]})[]
}
/** A person or a brand in a row of round pictures. */
export type HomeLogo = BlockLink & {
  id?: Id
  avatar?: string | null
  logo?: string | null
  name?: string
  username?: string
}
/** A page that the person looked at. */
export type ViewedPage = {url: string; domain?: string; image?: string | null; brand_logo?: string | null}
/** What a friend did lately; the title is HTML. */
export type FriendActivity = BlockLink & {
  meta_data?: {id?: Id; title?: string}
  user?: {avatar?: string | null; username?: string}
  items?: (BlockLink & {avatar?: string | null; image?: string | null})[]
}
