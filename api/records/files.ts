import type {LocalFile} from '@/platform/files'
import type {Id} from '../route'

/** A picture or video that the server has stored. Items and posts refer to it by its id. */
export type UploadedFile = {
  id: Id
  path: string
  /** The cover that came with it. */
  thumbnail?: string
  video?: string
  /** What the server recognised, if it was asked to. */
  tags?: {name?: string; description?: string; colors?: {value: string}[]; categories?: unknown[]}
  /** The copy without its background, if one was asked for. */
  removed_bg?: {id: Id; path: string}
}

/** A picture or video on its way to the server. */
export type SentFile = {
  file: LocalFile
  name?: string
  /** "1" asks what the picture shows. */
  tags?: '0' | '1'
  /** The cover of a video. */
  thumbnail?: LocalFile
  is_video_frame?: boolean
  /** Asks for a copy without its background. */
  removebg?: boolean
}
/** The thing whose picture loses its background: an own item, by the picture's id, or a wish. */
export type CutOut = {type: 'ITEM'; img_id?: Id} | {type: 'WISHLIST_ITEM'; id: Id}
