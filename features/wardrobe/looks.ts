import type {Looks} from '@/testing/look'
import type {WardrobeRoutes} from './routes'

export const looks: Looks<WardrobeRoutes> = {
  ProfileScreen: {
    also: {
      'item menu': {press: ['More options']},
      'item audience': {press: ['More options', 'Audience']},
      'item deletion': {press: ['More options', 'Delete']},
      sharing: {press: ['Share']},
      posts: {params: {tab: 'POSTS'}},
      wishlists: {params: {tab: 'WISHLIST'}},
      'price alerts': {member: 'ivy', params: {tab: 'PRICE_ALERT'}},
      'price alert': {
        member: 'ivy',
        params: {tab: 'PRICE_ALERT'},
        press: ['More options, Canvas sneakers', 'Price Alert'],
      },
      'wishlist choice': {
        member: 'ivy',
        params: {tab: 'PRICE_ALERT'},
        press: ['More options, Canvas sneakers', 'Price Alert', 'Wishlist'],
      },
      outfits: {member: 'ivy', params: {tab: 'OUTFITS'}},
      boards: {member: 'ivy', params: {tab: 'BOARDS'}},
      'board menu': {member: 'ivy', params: {tab: 'BOARDS'}, press: ['More options']},
      'board audience': {member: 'ivy', params: {tab: 'BOARDS'}, press: ['Audience']},
      'new board': {member: 'ivy', params: {tab: 'BOARDS'}, press: ['New board']},
      'new member': {member: 'eve'},
    },
  },
  WardrobeScreen: {},
  NewMyWardrobeScreen: {also: {sorting: {press: ['Sort by']}, selection: {press: ['More options', 'Upcycle']}}},
  ItemDetailsScreen: {},
  ManageWardrobeScreen: {also: {item: {press: ['Old jeans']}, removal: {press: ['Remove From Wardrobe']}}},
}
