import {act, renderHook} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {useImport} from './useImport'

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test.each([
  ['a plain name', 'Coat'],
  ['blanks around its name', ' Coat '],
  ['no name', null],
])('what has arrived though its answer was lost goes into the wardrobe once: %s', async (_, name) => {
  type Sent = {order: {buy_at: string; products: {name: string | null}[]}}
  const wardrobe = [{id: 1, name: 'Hat', buy_at: '2020-01-01T00:00:00.000Z'}]
  const sent: (string | null)[][] = []
  // The wire breaks after the first thing of the first order; one of the later orders is refused.
  const ends = [new TypeError('Network request failed'), 200, 422, 200, 200]
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, {method, body} = {}) => {
    if (method !== 'POST') return new Response(JSON.stringify({items: wardrobe}))
    const {buy_at, products} = (JSON.parse(body as string) as Sent).order
    sent.push(products.map(product => product.name))
    const end = ends.shift()
    if (end instanceof Error) wardrobe.unshift({id: 7, name: products[0]!.name?.trim() ?? '', buy_at})
    if (typeof end !== 'number') throw end
    return new Response(JSON.stringify(end === 200 ? {items: [8]} : {message: 'No'}), {status: end})
  })
  const {result} = renderHook(useImport, {wrapper: withStore()})
  const [coat, namesake, hat] = [{name}, {name, url: 'https://shop.example.test/other'}, {name: 'Hat'}]
  const ids: unknown[] = []
  // Whoever has it in the end can own a second one.
  for (const products of [[coat, hat], [namesake], [coat, hat], [coat, hat], [coat]])
    await act(async () => void ids.push(await result.current(products, 'Added')))
  expect(sent).toEqual([[name, 'Hat'], [name], ['Hat'], ['Hat'], [name]])
  expect(ids).toEqual([undefined, [8], undefined, [7, 8], [8]])
})
