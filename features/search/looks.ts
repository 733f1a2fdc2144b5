import type {Looks} from '@/testing/look'
import type {SearchRoutes} from './routes'

export const looks: Looks<SearchRoutes> = {
  SearchV2Screen: {},
  DiscoverScreen: {},
  SearchPortalScreen: {},
  FoundUsersScreen: {params: {phrase: 'mon'}},
}
