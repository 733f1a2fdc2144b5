import type {Id} from '../route'
import type {ContentBlock, LinkTarget} from './blocks'
import type {Page, PageInfo, Visibility} from './common'
import type {Styling} from './stylings'
import type {WardrobeItem} from './wardrobe'

type Entry = {
  id: number
  /** The member on whose wall the entry stands. */
  user?: {id?: Id; username: string; avatar?: string | null}
  visibility?: Visibility
}
/** One row of a wall. A kind that the app doesn't know draws nothing. */
export type WallPost = Entry &
  (
    | {target_type: 'POST' | 'SOCIAL_POST'; target: Post}
    | {target_type: 'BLOCK'; target: ContentBlock}
    | {target_type: 'UNKNOWN'; target: {id: Id}}
  )

/** "VESK" is the type of members; an author from outside may have a page there. */
type PostAuthor = {
  id?: Id
  type?: string
  username: string
  avatar?: string | null
  url?: string | null
  following?: boolean
}

export type Post = {
  id: Id
  /** The own profile reads the three counts below from here. */
  meta_data?: {like?: boolean; likes?: number; comments?: number}
  like?: boolean
  likes?: number
  comments?: number
  /** Some answers give the name alone. */
  created_by?: PostAuthor | string
  items?: {id: Id; slug?: string; image?: string | null}[]
  images?: {id?: Id; url: string; link?: LinkTarget | null}[]
  video?: string | null
  video_id?: Id | null
  url?: string
  name?: string
  created_at?: string
  /** What the post shares. */
  targets?: SharedThing[]
}

export type AdminPost = {id?: Id; title?: string; image?: {url?: string} | null; link?: LinkTarget | null}
export type SharedThing =
  | {type: 'items'; target: Omit<WardrobeItem, 'url'> & {url?: string | LinkTarget}}
  | {type: 'stylings'; target: Styling}
  | {type: 'posts'; target: Post}
  | {type: 'admin_posts'; target: AdminPost}
  | {type: 'blocks'; target: ContentBlock}

/** A wall opened for one entry, which comes apart from the others. */
export type SharedWall = Page<WallPost> & {info: PageInfo & {shared?: WallPost}}
/** What stands behind a shared link; one that leads to nobody's wall has no `user`. */
export type SharedPost = {info: {shared?: {id: Id; user?: {username?: string}}}}
