import {openCardSheet} from './cardSheet'

const mockProvider = {code: '', status: ''}
jest.mock('@stripe/stripe-react-native', () => ({
  initStripe: async () => {},
  initPaymentSheet: async () => ({}),
  presentPaymentSheet: async () => ({error: {code: mockProvider.code, message: 'No money left.'}}),
  retrievePaymentIntent: async () => ({paymentIntent: {status: mockProvider.status}}),
}))

test.each([
  ['a payment whose answer got lost was made', 'Failed', 'Succeeded', {isPaid: true}],
  ['one that failed says why', 'Failed', 'RequiresPaymentMethod', {isPaid: false, fault: 'No money left.'}],
  ['who closes the sheet hears nothing', 'Canceled', 'RequiresPaymentMethod', {isPaid: false}],
])('%s', async (_, code, status, expected) => {
  jest.spyOn(console, 'log').mockImplementation()
  Object.assign(mockProvider, {code, status})
  expect(await openCardSheet()).toEqual(expected)
})
