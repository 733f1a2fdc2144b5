import type {Looks} from '@/testing/look'
import type {TakebackRoutes} from './routes'

export const looks: Looks<TakebackRoutes> = {
  MapScreen: {also: {'one type': {params: {type: 'CHARITY'}}, point: {press: ['Strand Locker']}}},
  TakeBackDetailsScreen: {
    also: {
      map: {press: ['Map']},
      'map of schools': {params: {takeBackType: 'SCHOOL'}},
      programmes: {press: ['Retailers']},
    },
  },
  TakeBackV2DetailsScreen: {},
  TakeBackFinalInfoScreen: {member: 'ivy', params: {orderID: 45, carrierID: 24}},
  TakeBackThanksPageScreen: {member: 'ivy', params: {id: 44}, also: {failed: {params: {id: 45}}}},
  TakeBackFilterListScreen: {member: 'ivy'},
  PreTakeBackScreen: {},
}
