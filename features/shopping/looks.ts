import type {Looks} from '@/testing/look'
import type {ShoppingRoutes} from './routes'

export const looks: Looks<ShoppingRoutes> = {
  HomeScreen: {
    also: {'for you': {params: {redirectToForYou: true}}, marketplace: {params: {redirectToMarketplace: true}}},
  },
}
