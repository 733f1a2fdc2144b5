import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import type {ScreenProps} from '@/ui/screen'
import {TakeBackFinalInfo} from './TakeBackFinalInfo'

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('the chosen number of parcels is priced and ordered', async () => {
  const sent: FormData[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
    if (request?.body instanceof FormData) sent.push(request.body)
    return new Response('{"message": "Not now."}', {status: 422})
  })
  const params = {
    pointId: 3,
    takeBackId: 4,
    carrierID: 24,
    shippingPrice: 0,
    actionFinalInfo: [{name: 'packages_qty', type: 'select', values: {1: '1', 2: '2', 3: '3'}}],
  }
  const props = {route: {params}} as unknown as ScreenProps<'TakeBackFinalInfoScreen'>
  render(<TakeBackFinalInfo {...props} />, {wrapper: withNavigation()})
  fireEvent.press(screen.getByRole('button', {name: 'One more'}))
  fireEvent.press(screen.getByRole('button', {name: 'One more'}))
  await act(async () => fireEvent.press(screen.getByRole('button', {name: 'Submit'})))
  expect(sent.map(form => form.getAll('form[packages_qty]'))).toEqual([['1', '3']])
})

test('an order known by its id alone costs what its carrier takes', async () => {
  const carriers = [
    {id: 23, info: {price: 9}},
    {id: 24, info: {price: 5}},
  ]
  const order = JSON.stringify({id: 45, selected_carrier: 24, carriers})
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(order))
  const props = {route: {params: {orderID: 45}}} as unknown as ScreenProps<'TakeBackFinalInfoScreen'>
  render(<TakeBackFinalInfo {...props} />, {wrapper: withNavigation()})
  expect((await screen.findAllByText('£5.00')).length).toBeGreaterThan(0)
})
