import {act, renderHook} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {useOpenedOrder} from './useOpenedOrder'

afterEach(() => jest.restoreAllMocks())

test('what was open in the tapped row is over once the record comes without it', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    return new Response(String(url).includes('history') ? '[]' : '{"id": 7, "type": "SWOP", "status": "PAID"}')
  })
  const order = {id: 7, type: 'SWOP' as const, status: 'NEW' as const, pending_payment: {url: '/pay/1'}}
  const params = {orderId: 7, orderType: 'swap' as const, order: order as never}
  const {result} = renderHook(() => useOpenedOrder(params), {wrapper: withStore()})
  expect(result.current.order.record).toEqual(order)
  await act(async () => {})
  expect(result.current.order.record).toEqual({id: 7, type: 'SWOP', status: 'PAID'})
})
