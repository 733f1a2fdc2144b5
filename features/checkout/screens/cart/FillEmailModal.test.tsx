import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {init} from '@/store/init'
import {withStore} from '@/testing/withStore'
import {FillEmailModal} from './FillEmailModal'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a code confirms the new address, which the account then has', async () => {
  const sent: unknown[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const body = JSON.parse(String(request!.body)) as {unique?: true; auth_code?: string}
    sent.push(body)
    const isRefused = !body.unique && body.auth_code !== '123456'
    const answer = isRefused ? {errors: {auth_code: ['Wrong code.']}} : {status: 'success', message: 'Sent.'}
    return new Response(JSON.stringify(answer), {status: isRefused ? 422 : 200})
  })
  const store = openStore()
  store.dispatch(init('shop'))
  store.dispatch(authSuccess({id: 1, email: 'old@example.test'}, {token: 'mine'}))
  render(<FillEmailModal onClose={() => {}} />, {wrapper: withStore(store)})
  const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

  press('Update')
  expect(screen.getByText('Email is required.')).toBeTruthy()
  expect(sent).toEqual([])

  fireEvent.changeText(screen.getByLabelText('Email'), 'new@example.test')
  press('Update')
  expect(screen.getByLabelText('Email')).toBeDisabled()
  const code = await screen.findByLabelText('Code')
  fireEvent.changeText(code, '12345')
  press('Confirm')
  expect(screen.getByText('Code is required.')).toBeTruthy()
  expect(await screen.findByText('Wrong code.')).toBeTruthy()
  expect(store.getState().auth.user?.email).toBe('old@example.test')

  fireEvent.changeText(code, '123456')
  press('Confirm')
  await waitFor(() => expect(store.getState().auth.user?.email).toBe('new@example.test'))
  expect(screen.queryByText('Wrong code.')).toBeNull()
  const change = {new_email: 'new@example.test'}
  expect(sent).toEqual([
    {email: 'new@example.test', unique: true},
    {...change, auth_code: '12345'},
    {...change, auth_code: '123456'},
  ])
})
