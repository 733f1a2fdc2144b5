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
