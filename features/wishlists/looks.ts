import type {Looks} from '@/testing/look'
import type {WishlistsRoutes} from './routes'

export const looks: Looks<WishlistsRoutes> = {
  WishlistCollectionScreen: {
    params: {id: 801},
    also: {
      empty: {params: {id: 802}},
      'of a friend': {params: {id: 804}},
      missing: {params: {id: 847}},
      options: {press: ['Options']},
      audience: {press: ['Options', 'Audience']},
      notifications: {press: ['Options', 'Notifications Settings']},
      name: {press: ['Options', 'Edit Name']},
      members: {press: ['Members, 2']},
      member: {press: ['Members, 2', 'More options, @gia']},
      chat: {press: ['Chat']},
      invitation: {member: 'ivy', params: {id: 801, invitationCode: 'join', invitationStatus: 0}},
    },
  },
  MyWishlistScreen: {
    member: 'ivy',
    also: {friends: {press: ['Friends']}, menu: {press: ['More options, Summer trip']}},
  },
  WishlistPriceAlertsScreen: {member: 'ivy', also: {alerts: {params: {isWishlist: true}}}},
}
