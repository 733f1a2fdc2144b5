import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {saveProductsToAdd, setProductsToAddTempOrderInfo, updateProductsToAdd} from '@/store/productsToAdd'
import {startWorkers} from '.'

startWorkers()

type Case = {platform: string; ids?: number[]; status?: number; pending?: number[]; signedOut?: boolean}

/** Saves, and gives what the callback heard, what was posted and what still waits. */
const save = async ({platform, ids = [], status = 200, pending = [1, 2], signedOut}: Case) => {
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockReset()
    .mockImplementation(async () => new Response(JSON.stringify({items: [71]}), {status}))
  const store = openStore()
  if (!signedOut) store.dispatch(authSuccess({id: 1}, {token: 'token'}))
  store.dispatch(setProductsToAddTempOrderInfo({id: 5, number: 'A-1'}))
  for (const id of pending) store.dispatch(updateProductsToAdd({id}))
  const heard = await new Promise<unknown[]>(resolve =>
    store.dispatch(saveProductsToAdd(ids, (...given) => resolve(given), undefined, platform)),
  )
  await new Promise(setImmediate)
  const body = fetched.mock.lastCall?.[1]?.body
  const {order} = body ? JSON.parse(String(body)) : {order: undefined}
  return {
    heard,
    posted: order && [order.id, ...order.products.map(({id}: {id: number}) => id)],
    waiting: store.getState().productsToAdd.items.map(({id}) => id),
  }
}

test.each<[string, Case, Awaited<ReturnType<typeof save>>]>([
  ['a phone', {platform: 'ios'}, {heard: [[71]], posted: [null, 2], waiting: []}],
  ['a phone whose save fails', {platform: 'ios', status: 500}, {heard: [], posted: [null, 2], waiting: [1, 2]}],
  ['a phone without products', {platform: 'ios', pending: []}, {heard: [], posted: undefined, waiting: []}],
  ['nobody', {platform: 'ios', signedOut: true}, {heard: [], posted: undefined, waiting: [1, 2]}],
  ['the widget', {platform: 'web', ids: [1]}, {heard: [[71], [{id: 1}]], posted: [5, 1], waiting: []}],
  [
    'the widget, whose save fails',
    {platform: 'web', ids: [1], status: 500},
    {heard: [], posted: [5, 1], waiting: [1, 2]},
  ],
  ['the widget with nothing picked', {platform: 'web', ids: [7]}, {heard: [], posted: undefined, waiting: []}],
])('%s saves', async (_, given, expected) => {
  expect(await save(given)).toEqual(expected)
})
