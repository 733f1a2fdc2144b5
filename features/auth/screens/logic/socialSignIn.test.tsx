import {act, renderHook} from '@testing-library/react-native'

import {useServer} from '@/api/useServer'
import {openStore} from '@/store'
import {authSuccess} from '@/store/auth'
import {withStore} from '@/testing/withStore'
import {socialSignIn} from './socialSignIn'

test('an account from elsewhere is not connected to whom a late password has let in meanwhile', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const answers = [{access_data: {token: 'first'}}, {access_data: {token: 'his'}, user_data: {id: 2, username: 'gil'}}]
  const asked = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify(answers.shift() ?? {})))
  const store = openStore()
  store.dispatch(authSuccess({id: 1, username: 'ada'}, {token: 'hers'}))
  const {result} = renderHook(useServer, {wrapper: withStore(store)})
  const tools = {store, navigate: jest.fn(), leaveFor: jest.fn(), send: result.current.send}
  await act(() => socialSignIn(tools, 'Login', 'google', {accessToken: 'token', device: 'mobile_app'}))
  expect(store.getState().auth.user).toMatchObject({username: 'gil'})
  for (const [url, request] of asked.mock.calls)
    if (String(url).includes('socialites')) expect(JSON.stringify(request)).not.toContain('hers')
})
