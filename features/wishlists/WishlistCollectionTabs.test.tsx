import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withNavigation} from '@/testing/withStore'
import {WishlistCollectionTabs} from './WishlistCollectionTabs'

afterEach(() => jest.restoreAllMocks())

const office = {id: 4, collection_name: 'Office', visibility: 'EVERYBODY', items_count: 0, user: {username: 'gia'}}

test('each tab loads when it is first chosen, and a saved wishlist goes only once the server has taken it out', async () => {
  const asked: string[] = []
  let isRefusing = true
  let saved = [office]
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    const {pathname, searchParams} = new URL(String(url))
    if (pathname.includes('/likes/')) {
      if (isRefusing) return new Response('{"message": "Not now."}', {status: 422})
      saved = []
      return new Response('{"status": "success"}')
    }
    if (pathname.endsWith('/4')) return new Response(JSON.stringify({...office, like: !!saved.length}))
    if (request?.method === 'GET')
      asked.push(['favorites', 'shared', 'access_status'].map(name => searchParams.get(name) ?? '-').join(''))
    const items = searchParams.get('favorites') === '1' ? saved : []
    return new Response(JSON.stringify({items, info: {total_pages: 1}}))
  })
  const store = openStore()
  store.dispatch(authSuccess({id: 1, username: 'ada'}, {token: 'mine'}))
  render(<WishlistCollectionTabs />, {wrapper: withNavigation(store)})
  const press = async (role: 'tab' | 'button', name: string) => {
    const control = await screen.findByRole(role, {name})
    await act(async () => fireEvent.press(control))
  }
  await press('tab', 'Saved')
  await press('tab', 'Shared')
  await press('tab', 'Saved')
  expect(asked).toEqual(['00-', '10-', '011'])

  await press('button', 'Manage')
  await press('button', 'Remove, Office')
  expect(screen.getByRole('button', {name: 'Office, 0 Items'})).toBeOnTheScreen()
  isRefusing = false
  await press('button', 'Remove, Office')
  expect(screen.queryByRole('button', {name: 'Office, 0 Items'})).toBeNull()
  expect(screen.getByText('No wishlists yet')).toBeOnTheScreen()
})
