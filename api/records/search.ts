import type {LinkTarget} from './blocks'

export type SearchTile = {
  image?: string | null
  video?: string | null
  user?: {avatar?: string | null}
  url?: string
  type?: string
  link?: LinkTarget | null
}
/** Five tiles, one of them a video in the named column. */
export type SearchTileBlock = {items: SearchTile[]; video_position: 'left' | 'middle' | 'right'}

/** A hint for what was typed: somebody, or something to look for. */
export type SearchHint = {
  type: 'users' | 'socials_users' | 'items' | 'feed_items'
  name: string
  avatar?: string | null
  role?: string
}
/** A hint of the shopping and social search fields; a phrase or a name. */
export type SearchSuggestion = {
  type: 'similar_phrase' | 'marketplace' | 'foryou' | 'noresults' | 'users' | 'socials_users'
  count?: number
  phrase?: string
  name?: string
  avatar?: string | null
  /** The social feed has posts about it. */
  hasPost?: boolean
}
