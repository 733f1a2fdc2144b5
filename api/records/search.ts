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
