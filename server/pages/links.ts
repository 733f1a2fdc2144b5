import {sharedEntry} from '../records/social-feed'
import {pages} from './page'

// Pages of the web app whose links the app hands out, and the screens that show the same. Names in a path are parameters.
const screens: [path: string, screen: string, params?: Record<string, string>][] = [
  ['/users/:username/wall/shared/:targetType/:targetId', 'UserPostsScreen'],
  ['/marketplace/item/:productId', 'ProductDetailsScreen'],
  ['/product/:productId', 'ProductDetailsScreen'],
  ['/product/:productId/*', 'ProductDetailsScreen'],
  ['/stylings/:id', 'OutfitDetailsScreen'],
  ['/outfit/:id', 'OutfitDetailsScreen'],
  ['/profile/wishlist/category/*/:id', 'WishlistCollectionScreen'],
  ['/shopping/coupon-post/:id', 'CouponDetailsScreen'],
  ['/*/vesk-post/:id', 'SinglePostScreen', {type: 'ADMIN_POST'}],
  ['/*/browser/item/:id', 'SinglePostScreen', {type: 'FEED_ITEM'}],
]

for (const [path, screen, params] of screens)
  pages.get(path, c => {
    const query = Object.entries({shareWeb: '1', ...params, ...c.req.param()})
    return c.redirect(`/${screen}/?${query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`)
  })

// What stands in the social feed stands on no wall.
pages.get('/social/post/:id', (c, next) => {
  const id = c.req.param('id')
  return sharedEntry(undefined, id)
    ? Promise.resolve(c.redirect(`/SocialListScreen/?shareId=${encodeURIComponent(id)}`))
    : next()
})
// The post's page finds out whose wall it stands on.
pages.get('/*/post/:id', c => c.redirect(`/shareRedirect/${encodeURIComponent(c.req.param('id'))}`))
