import type {Looks} from '@/testing/look'
import type {HomeRoutes} from './routes'

export const looks: Looks<HomeRoutes> = {
  MainScreen: {
    also: {
      browse: {params: {tab: 'discover'}},
      share: {params: {tab: 'other-wardrobes'}},
      'share outfits': {params: {tab: 'other-wardrobes'}, press: ['Outfits']},
      'share own wardrobe': {params: {tab: 'other-wardrobes', tag: 1}},
      care: {params: {tab: 'second-life'}},
      adding: {press: ['Add']},
      'new member': {member: 'eve'},
    },
  },
  NewHomeDashboardScreen: {},
}
