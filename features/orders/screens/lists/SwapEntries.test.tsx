import {NavigationContext} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import type {SwapEntry} from '@/api/records/orders'
import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withNavigation, withStore} from '@/testing/withStore'
import {SwapCards} from './SwapCards'
import {SwapEntries} from './SwapEntries'

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))

const chips = [
  {name: 'ACCEPTED', key: 'ACCEPTED', type: 'SWAP_REQUEST'},
  {name: 'SENT', key: 'SENT', type: 'SWAP'},
]
// Requests name their sides the other way round than swaps do.
test.each([
  ['OFFER', ['lists/RECEIVER/ALL', 'requests side=SENDER statuses=ACCEPTED', 'lists/RECEIVER/SENT']],
  ['REQUEST', ['lists/SENDER/ALL', 'requests side=RECEIVER statuses=ACCEPTED', 'lists/SENDER/SENT']],
] as const)('each chip asks for the own side in the list %s', async (type, expected) => {
  const asked: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async address => {
    const {pathname, searchParams} = new URL(String(address))
    if (pathname.includes('/statuses/')) return new Response(JSON.stringify(chips))
    const filters = ['side', 'statuses'].filter(name => searchParams.has(name))
    const query = filters.map(name => ` ${name}=${searchParams.get(name)}`)
    asked.push(pathname.replace(/^.*\/swaps\//, '') + query.join(''))
    return new Response('{"items": []}')
  })
  render(<SwapEntries type={type} isResellOrSwap />, {wrapper: withNavigation()})
  await screen.findByText('SENT')
  await press('ACCEPTED')
  await press('SENT')
  expect(asked).toEqual(expected)
})

test('a mixed entry is several cards, and one label serves a whole group', async () => {
  const request = (id: number, name: string) => ({id, type: 'REQUEST', sender: {username: 'ada'}, item: {id, name}})
  const group = {id: 1, type: 'REQUESTS_GROUP', requests: [request(3, 'Hat'), request(4, 'Belt')]}
  const entry = {id: 1, type: 'MIXED', requests: [request(1, 'Coat'), group, request(5, 'Scarf')]}
  const store = openStore()
  store.dispatch(authSuccess({id: 1, username: 'ada'}, {token: 'mine'}))
  const dispatch = jest.fn()
  render(
    <NavigationContext.Provider value={{dispatch} as never}>
      <SwapCards entry={entry as unknown as SwapEntry} type="OFFER" activeStatusType={null} />
    </NavigationContext.Provider>,
    {wrapper: withStore(store)},
  )
  expect(screen.getAllByText('Swap Details')).toHaveLength(2)
  await press('Buy a shipping label')
  expect(dispatch.mock.lastCall).toMatchObject([
    {payload: {name: 'GenerateSwapLabelScreen', params: {selectedProductIDS: [3, 4]}}},
  ])
})
