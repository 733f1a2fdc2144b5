import type {Looks} from '@/testing/look'
import type {CheckoutRoutes} from './routes'

export const looks: Looks<CheckoutRoutes> = {
  CheckoutScreen: {
    member: 'kay',
    also: {'first order': {member: 'leo'}, 'buy now': {params: {type: 'buy_now', id: 301}}},
  },
  AddressesScreen: {member: 'kay'},
  AddNewAddressScreen: {member: 'kay', params: {editedAddressId: 2}},
  PaymentThanksPageScreen: {params: {id: 503}, also: {failed: {params: {id: 502}}}},
  BuyProductScreen: {params: {id: 301}},
  GenerateSwapLabelScreen: {params: {selectedProductIDS: 7}},
  SwapLabelThanksPageScreen: {params: {id: 101}},
  TransactionHistoryScreen: {member: 'kay'},
  BalanceScreen: {},
  BalanceHistoryScreen: {},
  BalanceHistoryYearScreen: {params: {year: 2025, month: 'March'}},
}
