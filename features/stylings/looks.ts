import type {Looks} from '@/testing/look'
import type {StylingsRoutes} from './routes'

export const looks: Looks<StylingsRoutes> = {
  CreateOutfitScreen: {also: {edit: {member: 'ivy', params: {outfitId: 53}}}},
  OutfitDetailsScreen: {params: {id: 53}},
  OutfitsScreen: {member: 'ivy'},
}
