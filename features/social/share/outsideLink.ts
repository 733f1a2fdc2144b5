import type {Id} from '@/api/route'
import {config} from '@/platform/config'

export type Shared = {
  /** For a profile, the user name. */
  shareId: Id
  /** The kind of thing, as the server knows it. */
  shareType: string
  /** Whose wishlist it is. */
  shareUsername?: string
  /** Where it was shared: "friends", "marketplace", "shopping". */
  screen?: string
  /** It was opened in the in-app browser. */
  fromBrowser?: boolean
}

const products = ['feed_items', 'FEED_ITEM', 'EXTERNAL_PRODUCT', 'external_products']
const own = new Map([
  ['users', 'users'],
  ['takeback', 'takeback'],
  ['stylings', 'outfit'],
])
const onScreen = new Map([
  ['admin_posts', 'vesk-post'],
  ['ReSo', 'event'],
  ['SoPo', 'post'],
  ['socials_posts', 'post'],
])

const pathOf = ({shareType, shareUsername, screen, fromBrowser}: Shared) => {
  if (shareType === 'wishlists') return ['profile', 'wishlist', 'category', shareUsername ?? '']
  const page = own.get(shareType)
  if (page) return [page]
  if (!screen) return undefined
  const below = onScreen.get(shareType)
  if (below) return [screen, below]
  if (products.includes(shareType)) return [screen, 'browser', 'item']
  if (shareType === 'coupons' && screen === 'shopping') return [screen, 'coupon-post']
  if (shareType !== 'items') return undefined
  if (screen === 'marketplace') return fromBrowser ? [screen, 'browser', 'item'] : [screen, 'item']
  return screen === 'social' ? [screen, 'post'] : undefined
}

/** The page of a thing in the web app; nothing where it has none. */
export const outsideLink = (shared: Shared) => {
  const path = pathOf(shared)
  return path && [config.webAppUrl, ...[...path, shared.shareId].map(encodeURIComponent)].join('/')
}
