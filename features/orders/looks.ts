import type {Looks} from '@/testing/look'
import type {OrdersRoutes} from './routes'

export const looks: Looks<OrdersRoutes> = {
  OrderDetailsScreen: {
    params: {orderType: 'resell', orderId: 501},
    also: {sold: {params: {orderType: 'resell', orderId: 601}}, swap: {params: {orderType: 'swap', orderId: 101}}},
  },
  ResellOrdersFilterListScreen: {},
  ResellPurchaseFilterListScreen: {},
  ResellOffersFilterListScreen: {},
  SwapOrdersFilterListScreen: {},
  SwapPurchaseFilterListScreen: {},
  PreResellScreen: {},
  PreSwapScreen: {},
  PreEbayScreen: {also: {'my items': {press: ['My Items']}}},
}
