import type {Id} from '../route'
import type {BlockLink, LinkTarget} from './blocks'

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

/** A banner that tells the story of a guide. */
export type GuideBanner = {title?: string; img: string; guide?: {id: Id} | null}

/** A card about the own wardrobe, or one that connects Instagram and TikTok, in this order. */
export type GuideCard = {
  type: string
  title?: string
  description?: string
  img?: string | null
  link?: LinkTarget | null
  items_count?: number
  items_sold?: number
  items_donated?: number
  items_swapped?: number
  items_upcycled?: number
  items?: {img?: string | null; link?: LinkTarget | null}[]
}
