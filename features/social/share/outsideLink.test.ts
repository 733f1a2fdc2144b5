import {config} from '@/platform/config'
import {outsideLink, type Shared} from './outsideLink'

test.each<[Omit<Shared, 'shareId'>, string | undefined]>([
  [{shareType: 'wishlists', shareUsername: 'ada'}, '/profile/wishlist/category/ada/7'],
  [{shareType: 'users'}, '/users/7'],
  [{shareType: 'stylings', screen: 'friends'}, '/outfit/7'],
  [{shareType: 'feed_items', screen: 'shopping'}, '/shopping/browser/item/7'],
  [{shareType: 'items', screen: 'marketplace'}, '/marketplace/item/7'],
  [{shareType: 'items', screen: 'marketplace', fromBrowser: true}, '/marketplace/browser/item/7'],
  [{shareType: 'items', screen: 'social'}, '/social/post/7'],
  [{shareType: 'items', screen: 'shopping'}, undefined],
  [{shareType: 'admin_posts', screen: 'shopping'}, '/shopping/vesk-post/7'],
  [{shareType: 'ReSo', screen: 'friends'}, '/friends/event/7'],
  [{shareType: 'reso', screen: 'friends'}, undefined],
  [{shareType: 'coupons', screen: 'shopping'}, '/shopping/coupon-post/7'],
  [{shareType: 'coupons', screen: 'friends'}, undefined],
])('%j has the page %s', (shared, path) => {
  expect(outsideLink({shareId: 7, ...shared})).toBe(path && config.webAppUrl + path)
})
