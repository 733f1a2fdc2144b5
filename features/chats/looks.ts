import type {Looks} from '@/testing/look'
import type {ChatsRoutes} from './routes'

export const looks: Looks<ChatsRoutes> = {
  SingleChatScreen: {
    params: {id: 1},
    also: {
      'own offer': {params: {id: 5}},
      'new offer': {params: {id: 5}, press: ['Make An Offer']},
      'offer received': {params: {id: 6}},
    },
  },
  NotificationsScreen: {
    also: {
      'price alerts': {member: 'ivy', press: ['Price Alerts']},
      'alert form': {member: 'ivy', press: ['Price Alerts', 'Price Alert, Canvas sneakers']},
      notifications: {press: ['Notifications']},
      editing: {press: ['Notifications', 'Edit']},
    },
  },
  SwapSendRequestScreen: {params: {swapRequestProductId: 302}},
  SingleDiscussionScreen: {params: {id: 1, showGoToOrderButton: true}},
  ChatsScreen: {},
}
