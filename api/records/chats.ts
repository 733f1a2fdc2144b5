import type {Id} from '../route'
import type {ContentBlock, LinkTarget} from './blocks'
import type {Amount, Flag, PageInfo, Verdict} from './common'
import type {PreSellOffer} from './offers'
import type {Feature, ItemOwner, ItemType} from './wardrobe'

export type ChatSide = {
  user: string
  name?: string
  avatar?: string | null
  followers?: number
  socials_posts?: number
  /** The member of the other side follows this one. */
  following?: boolean
}
/** The item that a chat is about. */
export type ChatItem = {
  id: Id
  name?: string
  img?: string | null
  price?: Amount
  presell_price?: Amount | null
  /** Stands right before a price. */
  price_currency?: string
  /** Who sells it. */
  username?: string
  order_number?: Id | null
  order_buyer?: string | null
  is_deleted?: Flag
  /** Set once the item has ways of delivery. */
  carriers?: unknown[] | null
}
export type SwapAnswer = 'NEW' | Verdict
type SwapHalf = {id: Id; username: string; status: string; swap?: {id: Id; status: string}}
export type ChatThread = {
  id: number
  /** The viewer's own side. */
  part: 'from' | 'to'
  /** Who began the chat. */
  from: ChatSide
  to: ChatSide
  sub_type?: 'PRESELL' | 'SWAP_REQUEST' | null
  item_data?: ChatItem | null
  /** What each of two swapping members receives. "ACCEPTED" says that the other one has confirmed it. */
  swap_requests?: SwapHalf[]
  /** The items that they have asked each other for, by who asked. */
  swap_items?: {id: Id; username: string; status: SwapAnswer}[]
  last_message?: ChatMessage | null
  unread_count?: number
  created_at?: string
}

export type ChatMessage = {
  id: number
  /** Empty where photos or a shared thing say it all. */
  message: string
  files?: string[]
  /** Who wrote it. */
  username: string
  avatar?: string | null
  /** 1 from the chat's `from` side, 0 from the other. */
  send?: 0 | 1
  created_at: string
  /** The screen from which a thing was shared. */
  screen?: string | null
  /** A shared thing; in a chat about a price offer, the offer. */
  item?: SharedItem | PreSellOffer | null
  swap_request_item?: {id: Id; status: SwapAnswer} | null
  /** It was deleted here, and stays as a grey line until the chat is left. */
  isDeleted?: boolean
}
/** A new message; photos travel as "data:" addresses. */
export type SentMessage = {message: string; [photo: `files[${number}]`]: string}
export type DiscussionMessage = Omit<ChatMessage, 'username' | 'avatar' | 'send'> & {
  /** "ADMIN" is the support team. */
  sender: {username: string; role?: string; avatar?: string | null}
}

type Owner = Pick<ItemOwner, 'username' | 'avatar'>
export type SharedProduct = {
  type: Extract<ItemType, 'ITEM' | 'FEED_ITEM' | 'EXTERNAL_PRODUCT'> | 'STYLING' | 'ADMIN_POST'
  id: Id
  name?: string
  /** An item that an outside shop sells. */
  external?: boolean
  img?: string | null
  static_data?: {img?: string}
  url?: string | null
  owner?: Owner
  /** Stands in place of the owner of an editors' post. */
  user?: Owner
  price?: Amount
  sale_price?: Amount | null
  currency?: string
  features?: {size?: Feature | null}
}
/** What a member sent to another one. */
export type SharedItem =
  | SharedProduct
  | {type: 'USER'; id: Id; username: string; avatar?: string | null}
  | {
      type: 'RESO'
      user?: Owner
      meta_data: {id: Id; title: string}
      items: {avatar?: string | null; image?: string | null}[]
    }
  | {type: 'SOCIAL_POST'; id: Id; created_by?: Owner; images: {url: string}[]; link?: LinkTarget | null}
  | {type: 'COUPON'; id: Id; img?: string | null; link?: LinkTarget | null}
  | {type: 'WISHLIST'; id: Id; user?: Owner; collection_name: string; items: NonNullable<ContentBlock['items']>}

/** A shared thing of one kind. */
export type SharedOf<Type extends SharedItem['type']> = Extract<SharedItem, {type: Type}>

/** A hint under the chats and notifications. Names other than the two known ones show nothing. */
export type AdditionalBlock = {id: Id; name: string}
export type ChatsAnswer = {
  items: ChatThread[]
  info: PageInfo & {unread: number}
  additional_blocks: AdditionalBlock[]
}
/** Opening a chat or discussion marks the notifications about it as read, and tells how many. */
export type ChatAnswer = {chat: ChatThread; count_read_notifications: number}
/** The order or swap that a discussion is about. */
export type DiscussedDeal = {type: 'order' | 'swop'; id: Id}
export type DiscussionThread = {
  id: number
  reason?: string
  element?: DiscussedDeal
  count_read_notifications: number
}
