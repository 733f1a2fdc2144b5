import type {Looks} from '@/testing/look'
import type {ItemsRoutes} from './routes'

export const looks: Looks<ItemsRoutes> = {
  ProductDetailsScreen: {
    params: {productId: 301},
    also: {
      wishlists: {press: ['Add to Wishlist']},
      'new wishlist': {press: ['Add to Wishlist', 'Create New Wishlist']},
      own: {params: {productId: 101}},
      comments: {params: {productId: 401}},
      gone: {params: {productId: 999}},
    },
  },
}
