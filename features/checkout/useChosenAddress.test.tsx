import {NavigationContext} from '@react-navigation/native'
import {act, renderHook} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {useAddressBook, useChosenAddress} from './useChosenAddress'

afterEach(() => jest.restoreAllMocks())

test('an address counts only as it is now: not while another one loads, nor when that fails', async () => {
  const waiting: ((given: Response) => void)[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise(done => waiting.push(done)))
  const reply = (body: object, status = 200) =>
    act(async () => waiting.splice(0).forEach(answer => answer(new Response(JSON.stringify(body), {status}))))

  const listeners = new Set<() => void>()
  let isFocused = true
  const focus = (next: boolean) =>
    act(async () => {
      isFocused = next
      for (const listener of listeners) listener()
    })
  const dispatch = jest.fn().mockImplementation(() => void (isFocused = false))
  const navigation = {
    dispatch,
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
  const Store = withStore()
  const {result} = renderHook(() => useChosenAddress(useAddressBook()), {
    wrapper: ({children}) => (
      <NavigationContext.Provider value={navigation as never}>
        <Store>{children}</Store>
      </NavigationContext.Provider>
    ),
  })
  const pick = async (id: number) => {
    act(() => {
      result.current.pick()
      // A phone that is slow to open the book hears a double press.
      result.current.pick()
    })
    expect(dispatch).toHaveBeenCalledTimes(1)
    await focus(false)
    await act(async () => dispatch.mock.lastCall[0].payload.params.handleSelectAddress(id))
    await focus(true)
  }
  await reply({addresses: [{id: 1, street: 'Stonegate'}]})
  expect(result.current.address).toMatchObject({id: 1})

  await pick(2)
  expect(result.current.address).toBeUndefined()
  await reply({}, 500)
  expect(result.current).toMatchObject({address: undefined, isNone: false, retry: expect.any(Function) as unknown})
})
