import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {setSessionAction} from '@/store/sessions'
import {withNavigation} from '@/testing/withStore'
import type {ScreenProps} from '@/ui/screen'
import {WishlistPriceAlerts} from './WishlistPriceAlerts'

type Props = ScreenProps<'WishlistPriceAlertsScreen'>
const totals = {collections: 4, friends: 0}

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

const open = async (params?: Props['route']['params']) => {
  const asked: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    const what = new URL(String(url)).pathname.split('/').at(-1)!
    asked.push(what)
    const total_items = totals[what as keyof typeof totals]
    return new Response(JSON.stringify({items: [], info: {total_pages: 1, total_items}}))
  })
  const store = openStore()
  store.dispatch(authSuccess({id: 1, username: 'ada'}, {token: 'mine'}))
  const dispatch = jest.spyOn(store, 'dispatch')
  const screenOf = (props?: typeof params) => {
    const given = {route: {params: props}} as Props
    return <WishlistPriceAlerts {...given} />
  }
  render(screenOf(params), {wrapper: withNavigation(store)})
  await screen.findByText('My Wishlist (4)', {includeHiddenElements: true})
  return {
    link: (next: typeof params) => act(async () => screen.rerender(screenOf(next))),
    press: (tab: string) => act(async () => fireEvent.press(screen.getByRole('tab', {name: tab}))),
    isChosen: (tab: string) => !!screen.queryByRole('tab', {name: tab, selected: true}),
    /** What was asked of the server since the last look. */
    asked: () => asked.splice(0).toSorted(),
    logged: () =>
      dispatch.mock.calls.flatMap(([action]) =>
        setSessionAction.match(action) ? [action.payload.params['value']] : [],
      ),
  }
}

test.each([
  ['its wishlists by itself', undefined, 'Wishlist', []],
  ['the alerts when asked for them, as if they were pressed', {isWishlist: true}, 'Price Alerts', ['Price Alerts']],
  ['the wishlists when these are to be sorted', {isWishlist: true, priceAlertAsc: 1}, 'Wishlist', []],
])('the screen opens with %s, and loads each list once', async (_, params, tab, events) => {
  const {isChosen, asked, logged} = await open(params)
  expect(isChosen(tab)).toBe(true)
  expect(asked()).toEqual(['all', 'collections', 'friends'])
  expect(logged()).toEqual(events)
})

test('each link to the alerts opens them, and a way back without one opens nothing', async () => {
  const {press, link, isChosen, logged} = await open({isWishlist: true})
  await press('Wishlist')
  await link({isWishlist: true})
  expect(isChosen('Price Alerts')).toBe(true)
  await press('Wishlist')
  await link(undefined)
  expect(isChosen('Wishlist')).toBe(true)
  expect(logged()).toEqual(['Price Alerts', 'Wishlist', 'Price Alerts', 'Wishlist'])
})

test('another tab brings the own lists anew and begins with them; a look at the friends loads nothing', async () => {
  const {press, isChosen, asked, logged} = await open()
  asked()
  await press('Friends Wishlist')
  expect(asked()).toEqual([])
  await press('Price Alerts')
  expect(asked()).toEqual(['all', 'collections'])
  await press('Wishlist')
  expect(isChosen('My Wishlist (4)')).toBe(true)
  expect(logged()).toEqual(['Friends Wishlist', 'Price Alerts', 'Wishlist'])
})
