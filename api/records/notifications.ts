import type {Id} from '../route'
import type {LinkTarget} from './blocks'

/** One notification. */
export type Activity = {
  id: number
  title?: string
  /** A fragment of HTML. */
  content: string
  img?: string | null
  /** The colour of the title. */
  color?: string
  created_at?: string
  /** Empty while unread. */
  read_at?: string | null
  /** A `webViewUrlParam` among the parameters is a page to open in the shop browser. */
  link?: LinkTarget | null
  button?: {title: string; color?: string; link?: LinkTarget | null} | null
  /** Each posts to its own address. */
  actions?: {button: string; color?: string; execute_url: string}[]
}
export type ActivityGroup = {id: Id; name: string}
export type UnreadCounts = {unread?: number; notifications?: number; messages?: number}
