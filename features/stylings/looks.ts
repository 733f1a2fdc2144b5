import type {Looks} from '@/testing/look'
import type {StylingsRoutes} from './routes'

export const looks: Looks<StylingsRoutes> = {
  CreateOutfitScreen: {
    also: {edit: {member: 'ivy', params: {outfitId: 53}}, items: {member: 'ivy', press: ['Add Items']}},
  },
  OutfitDetailsScreen: {
    params: {id: 53},
    also: {
      similar: {press: ['Denim jacket']},
      own: {member: 'ivy'},
      options: {member: 'ivy', press: ['More options']},
      board: {member: 'ivy', params: {id: 41}},
    },
  },
  OutfitsScreen: {member: 'ivy'},
}
