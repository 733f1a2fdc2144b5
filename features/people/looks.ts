import type {Looks} from '@/testing/look'
import type {PeopleRoutes} from './routes'

export const looks: Looks<PeopleRoutes> = {
  UserProfileScreen: {params: {username: 'mona'}, also: {posts: {params: {username: 'gia', tab: 'POSTS'}}}},
  UserPublicProfileScreen: {params: {username: 'mona'}, also: {charity: {params: {username: 'harbourtrust'}}}},
  FollowersListScreen: {params: {id: 'mona'}},
  FollowingsListScreen: {params: {id: 'ada'}},
  FriendsListScreen: {params: {id: 'ada'}},
  FindFriendsScreen: {},
  ReviewsListScreen: {params: {username: 'mona'}},
  InviteFriendsScreen: {},
}
