import type {Id} from '../route'
import type {BlockLink} from './blocks'

export type StoryFile = {
  /** The picture, unless there is a video. */
  url?: string
  video?: string | null
  /** Seconds. */
  duration?: number
  /** Only records that the app makes itself have one. */
  onPress?: () => void
  swipeText?: string
}
/** A story for the full-screen viewer: a guide, or the answer to a common question. */
export type StoryRecord = {
  id: Id
  type?: string
  files?: StoryFile[]
  /** Stands in where there are no `files`. */
  images?: StoryFile[]
}

/** A picture or a line of the guide; one with `children` unfolds. */
export type GuideLinkItem = BlockLink & {id: Id; title: string; img?: string | null; children?: GuideLinkItem[]}
