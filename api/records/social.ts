import type {Id} from '../route'
import type {PageInfo} from './common'
import type {VoteStats} from './items'

/** What can be liked, commented or shared, as the paths of the server name it. */
export type SocialTargetType =
  | 'items'
  | 'feed_items'
  | 'stylings'
  | 'posts'
  | 'socials_posts'
  | 'blocks'
  | 'admin_posts'
  | 'reso'
  | 'comments'
  | 'wishlists'

/** A comment, or a reply to one. */
export type Comment = {
  id: Id
  username: string
  avatar?: string | null
  text: string
  /** The members that the text names, each with the word that does. */
  marks?: {mark: string; username: string}[]
  created_at?: string
  like?: boolean
  likes?: number
  repliesCount?: number
}
/** `total_comments` counts the replies too, whatever the page. */
export type CommentsPage = {items: Comment[]; info: PageInfo & {total_comments: number}}

/** The votes on a page of an outside shop; `rate` is the viewer's own. */
export type PageVotes = {rate: 0 | 1 | null; stats: VoteStats}

/** The view in which somebody likes or comments on a thing. For wishlists the session has another name. */
export type SeenIn = {
  view?: string
  view_target_type: string
  view_target_id: Id
  session_id?: string | null
  sessions_id?: string | null
}
