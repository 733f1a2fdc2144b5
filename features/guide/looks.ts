import type {Looks} from '@/testing/look'
import type {GuideRoutes} from './routes'

export const looks: Looks<GuideRoutes> = {
  MenuScreen: {},
}
