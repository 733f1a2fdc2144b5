import type {Looks} from '@/testing/look'
import type {SocialRoutes} from './routes'

export const looks: Looks<SocialRoutes> = {
  MyLikesScreen: {},
}
