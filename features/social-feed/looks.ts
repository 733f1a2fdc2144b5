import type {Looks} from '@/testing/look'
import type {SocialFeedRoutes} from './routes'

export const looks: Looks<SocialFeedRoutes> = {
  SocialListScreen: {},
  SocialProfileScreen: {params: {userId: 4001, username: 'stylefeed', avatar: '/pictures/people/stylefeed.svg'}},
  FriendsScreen: {},
}
