import type {Looks} from '@/testing/look'
import type {WallRoutes} from './routes'

export const looks: Looks<WallRoutes> = {
  AddNewPostScreen: {},
  UserPostsScreen: {params: {username: 'gia', targetId: 501, targetType: 'post'}},
  SinglePostScreen: {params: {type: 'ADMIN_POST', id: 901}},
  ShareRedirectScreen: {params: {shareId: 'abc123'}},
}
