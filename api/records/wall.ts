import type {Id} from '../route'
import type {ContentBlock, LinkTarget} from './blocks'
import type {Visibility} from './common'

type Entry = {
  id: number
  /** The member on whose wall the entry stands. */
  user?: {id?: Id; username: string; avatar?: string | null}
  visibility?: Visibility
}
/** One row of a wall. */
export type WallPost = Entry &
  ({target_type: 'POST' | 'SOCIAL_POST'; target: Post} | {target_type: 'BLOCK'; target: ContentBlock})

export type Post = {
  id: Id
  /** The own profile reads the three counts below from here. */
  meta_data?: {like?: boolean; likes?: number; comments?: number}
  like?: boolean
  likes?: number
  comments?: number
  /** Some answers give the name alone. */
  created_by?: {id?: Id; username: string; avatar?: string | null; url?: string | null} | string
  items?: {id: Id; slug?: string; image?: string | null}[]
  images?: {url: string; link?: LinkTarget | null}[]
  video?: string | null
  video_id?: Id | null
  url?: string
  name?: string
  created_at?: string
}
