import type {Looks} from '@/testing/look'
import type {ShoppingRoutes} from './routes'

export const looks: Looks<ShoppingRoutes> = {
  HomeScreen: {
    also: {
      'for you': {params: {redirectToForYou: true}},
      'nothing found': {params: {phrase: 'zzz'}},
      marketplace: {params: {redirectToMarketplace: true}},
    },
  },
}
