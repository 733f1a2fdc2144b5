import type {Looks} from '@/testing/look'
import type {HomeRoutes} from './routes'

export const looks: Looks<HomeRoutes> = {
  MainScreen: {
    also: {
      browse: {params: {tab: 'discover'}},
      share: {params: {tab: 'other-wardrobes'}},
      care: {params: {tab: 'second-life'}},
      adding: {press: ['Add']},
      'new member': {member: 'eve'},
    },
  },
  NewHomeDashboardScreen: {},
}
