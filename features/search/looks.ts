import type {Looks} from '@/testing/look'
import type {SearchRoutes} from './routes'

export const looks: Looks<SearchRoutes> = {
  SearchV2Screen: {},
  DiscoverScreen: {also: {brand: {params: {redirectBrandId: 75, redirectBrandName: 'Northline'}}}},
  SearchPortalScreen: {},
  FoundUsersScreen: {params: {phrase: 'mon'}, also: {influencers: {params: {phrase: 'style'}}}},
}
