import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {openStore} from '@/store'
import {paymentsMethodsSuccess} from '@/store/paymentMethods'
import {withNavigation} from '@/testing/withStore'
import type {ScreenProps} from '@/ui/screen'
import {DonateFinalInfo} from './DonateFinalInfo'

test('what could not be paid is only paid by the next try; another donation is one of its own', async () => {
  jest.useFakeTimers()
  const sent: string[] = []
  let status = 'NEW'
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (options?.method !== 'POST') return new Response(JSON.stringify({status}))
    const fields = new Map(options.body as unknown as Iterable<[string, string]>)
    const isPayment = String(url).endsWith('/payments')
    sent.push(isPayment ? `pay ${fields.get('target_id')}` : `donate to ${fields.get('charity_id')}`)
    return isPayment
      ? new Response(JSON.stringify({message: 'Refused'}), {status: 422})
      : new Response(JSON.stringify({donate_id: sent.length}))
  })
  const formFor = (charityID: number) => {
    const params = {charityID, carrierID: 11, shippingPrice: 2.5, actionFinalInfo: []}
    const props = {route: {params}} as unknown as ScreenProps<'DonateFinalInfoScreen'>
    return <DonateFinalInfo {...props} />
  }
  const submit = () => act(async () => fireEvent.press(screen.getByText('Submit')))

  const store = openStore()
  const {rerender} = render(formFor(3), {wrapper: withNavigation(store)})
  // Nothing is ordered as long as nobody knows how to pay for it.
  await submit()
  expect(sent).toEqual([])
  await act(async () => store.dispatch(paymentsMethodsSuccess([{id: 2, name: 'paypal'}])))
  await submit()
  await submit()
  rerender(formFor(4))
  await submit()
  expect(sent).toEqual(['donate to 3', 'pay 1', 'pay 1', 'donate to 4', 'pay 4'])

  // One that another device has cancelled is made anew, though not by a double press.
  status = 'CANCELED'
  await submit()
  await act(() => jest.advanceTimersByTimeAsync(500))
  await submit()
  expect(sent.slice(5)).toEqual(['pay 4', 'donate to 4', 'pay 7'])
})
