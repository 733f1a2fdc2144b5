import {act, fireEvent, render, screen} from '@testing-library/react-native'

import type {UserRow} from '@/api/records/people'
import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withNavigation} from '@/testing/withStore'
import {wholeList} from '@/ui/lists/shownList'
import {Users} from './Users'

test('who is unfollowed in the search is not followed again when the list of the followed comes back', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'))
  const store = openStore()
  store.dispatch(authSuccess({id: 1, username: 'ada'}, {token: 'mine'}))
  const gia = (): UserRow => ({id: 2, username: 'gia', following: true}) as UserRow
  const lists = {users: wholeList([gia()]), searchUsers: wholeList([gia()])}
  const {rerender} = render(<Users {...lists} searchPhrase="" />, {wrapper: withNavigation(store)})
  rerender(<Users {...lists} searchPhrase="gia" />)
  await act(async () => fireEvent.press(screen.getByRole('button', {name: /^Following/})))
  rerender(<Users {...lists} searchPhrase="" />)
  expect(screen.getByRole('button', {name: /^Follow\b/})).toBeOnTheScreen()
})
