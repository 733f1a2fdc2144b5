import type {Id} from '../route'
import type {WardrobeItem} from './wardrobe'

/** What a member's account at Instagram says of itself. */
export type InstagramProfile = {
  avatar?: string | null
  username?: string
  media_count?: number
  followers?: number
  followings?: number
}
export type InstagramMedium = {
  id: Id
  /** Only "IMAGE" and "VIDEO" can become items. */
  media_type?: string
  media_url?: string | null
  thumbnail_url?: string | null
  /** The wardrobe item that it has become. */
  item?: WardrobeItem['item']
}
export type InstagramMedia = {
  data?: readonly InstagramMedium[] | Record<string, InstagramMedium>
  info?: {next?: string}
}

export type TiktokProfile = {
  data?: {user?: {avatar_large_url?: string | null; display_name?: string}; followers?: number; followings?: number}
}
export type TiktokVideo = {id: Id; cover_image_url?: string | null}
export type TiktokMedia = {data?: {videos?: TiktokVideo[]}}
