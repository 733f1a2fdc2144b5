import type {Looks} from '@/testing/look'
import type {PeopleRoutes} from './routes'

export const looks: Looks<PeopleRoutes> = {
  FollowersListScreen: {params: {id: 'mona'}},
  FollowingsListScreen: {params: {id: 'ada'}},
  FriendsListScreen: {params: {id: 'ada'}},
  FindFriendsScreen: {},
  ReviewsListScreen: {params: {username: 'mona'}},
  InviteFriendsScreen: {},
}
