import type {Looks} from '@/testing/look'
import type {WardrobeRoutes} from './routes'

export const looks: Looks<WardrobeRoutes> = {
  NewMyWardrobeScreen: {
    also: {sorting: {press: ['Sort by']}, selection: {press: ['More options, Grey wool coat', 'Upcycle']}},
  },
  ItemDetailsScreen: {},
  ManageWardrobeScreen: {also: {item: {press: ['Old jeans']}, removal: {press: ['Remove From Wardrobe']}}},
}
