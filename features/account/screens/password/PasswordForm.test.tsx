import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {init} from '@/store/init'
import {withStore} from '@/testing/withStore'
import {PasswordForm} from './PasswordForm'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a first password needs no old one, the next one does, and a refusal keeps what was typed', async () => {
  const sent: unknown[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const body = JSON.parse(String(request!.body)) as {previous_password?: string}
    sent.push(body)
    const isRefused = body.previous_password === 'guess'
    return new Response(JSON.stringify({status: isRefused ? 'error' : 'success'}), {status: isRefused ? 422 : 200})
  })
  const store = openStore()
  store.dispatch(init('shop'))
  store.dispatch(authSuccess({id: 1}, {token: 'mine'}))
  render(<PasswordForm />, {wrapper: withStore(store)})
  const field = (name: string | RegExp) => screen.getByLabelText(name)
  const save = () => fireEvent.press(screen.getByRole('button', {name: 'Save'}))
  const mismatch = 'Passwords doesn`t match.'

  fireEvent.changeText(field('Password'), 'linen')
  fireEvent.changeText(field(/^Repeat/), 'linen')
  fireEvent.changeText(field('Password'), 'linen7')
  save()
  expect(screen.getByText(mismatch)).toBeTruthy()
  expect(sent).toEqual([])
  fireEvent.changeText(field(/^Repeat/), 'linen7')
  save()

  fireEvent.changeText(await screen.findByLabelText('Old password'), 'guess')
  expect(field('Password').props.value).toBe('')
  fireEvent.changeText(field('Password'), 'cotton')
  fireEvent.changeText(field(/^Repeat/), 'cotton')
  save()
  await waitFor(() => expect(sent).toHaveLength(2))
  await waitFor(() => expect(store.getState().modalAlertMobile).toMatchObject({type: 'error'}))
  expect(field('Password').props.value).toBe('cotton')
  expect(sent).toEqual([
    {password: 'linen7', password_confirmation: 'linen7'},
    {previous_password: 'guess', password: 'cotton', password_confirmation: 'cotton'},
  ])
})
