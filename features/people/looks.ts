import type {Looks} from '@/testing/look'
import type {PeopleRoutes} from './routes'

export const looks: Looks<PeopleRoutes> = {
  UserProfileScreen: {
    params: {username: 'mona'},
    also: {
      posts: {params: {username: 'gia', tab: 'POSTS'}},
      outfits: {press: ['Outfits']},
      wishlists: {press: ['Wishlists']},
      trending: {press: ['Trending']},
      options: {press: ['More options']},
      block: {press: ['More options', 'Block']},
      missing: {params: {username: 'nobody'}},
    },
  },
  UserPublicProfileScreen: {
    params: {username: 'mona'},
    also: {
      charity: {params: {username: 'harbourtrust'}},
      'charity giving': {params: {username: 'harbourtrust', donateDefaultTab: true}},
      'charity money': {params: {username: 'harbourtrust', donateDefaultTab: true, initShowMicroDonation: true}},
      'school giving': {params: {username: 'hillsideschool', veskForGoodDefaultTab: true}},
      school: {params: {username: 'hillsideschool'}},
      retailer: {params: {username: 'kestrow'}},
      shop: {params: {username: 'copperlane'}},
    },
  },
  FollowersListScreen: {params: {id: 'mona'}},
  FollowingsListScreen: {params: {id: 'ada'}},
  FriendsListScreen: {params: {id: 'ada'}},
  FindFriendsScreen: {},
  ReviewsListScreen: {params: {username: 'mona'}},
  InviteFriendsScreen: {},
}
