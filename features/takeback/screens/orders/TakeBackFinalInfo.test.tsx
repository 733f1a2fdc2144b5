import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import type {ScreenProps} from '@/ui/screen'
import {TakeBackFinalInfo} from './TakeBackFinalInfo'

test('the chosen number of parcels is priced and ordered', async () => {
  const sent: FormData[] = []
  jest.spyOn(console, 'log').mockImplementation()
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
  jest.restoreAllMocks()
})
