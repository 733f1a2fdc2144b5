import type {Looks} from '@/testing/look'
import type {TakebackRoutes} from './routes'

export const looks: Looks<TakebackRoutes> = {
  MapScreen: {},
  TakeBackDetailsScreen: {},
  TakeBackV2DetailsScreen: {},
  TakeBackFinalInfoScreen: {member: 'ivy', params: {type: 'label', takeBackId: 2, pointId: 4}},
  TakeBackThanksPageScreen: {member: 'ivy', params: {id: 44}, also: {failed: {params: {id: 45}}}},
  TakeBackFilterListScreen: {member: 'ivy'},
  PreTakeBackScreen: {},
}
