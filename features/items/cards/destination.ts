import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'
import {config} from '@/platform/config'

export type Destination =
  /** The page of a shop. */
  {shop: string; isWholeProduct: boolean} | {productId: Id} | {username: string} | {screen: string; params?: object}

/** Where a tap on the picture of a product leads. */
export const behindPicture = ({id, link, feed_owner}: ListedItem, isUpcycle?: boolean): Destination | undefined => {
  if (isUpcycle) return {shop: link?.path ?? '', isWholeProduct: false}
  if (feed_owner?.url) return {shop: feed_owner.url, isWholeProduct: true}
  if (!link) return {productId: id}
  return link.screen ? {screen: link.screen, params: link.params} : undefined
}

/** Where a tap on the name below it leads. */
export const behindHeader = ({seller, feed_owner}: ListedItem, isUpcycle?: boolean): Destination | undefined => {
  if (isUpcycle) return {shop: config.upcyclingUrl, isWholeProduct: false}
  if (feed_owner?.url) return {shop: feed_owner.url, isWholeProduct: true}
  return seller?.username ? {username: seller.username.replace('@', '')} : undefined
}
