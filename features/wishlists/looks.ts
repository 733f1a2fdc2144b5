import type {Looks} from '@/testing/look'
import type {WishlistsRoutes} from './routes'

export const looks: Looks<WishlistsRoutes> = {
  WishlistCollectionScreen: {params: {id: 801}, also: {empty: {params: {id: 802}}, 'of a friend': {params: {id: 804}}}},
  MyWishlistScreen: {
    member: 'ivy',
    also: {friends: {press: ['Friends']}, menu: {press: ['More options, Summer trip']}},
  },
  WishlistPriceAlertsScreen: {member: 'ivy', params: {isWishlist: true}},
}
