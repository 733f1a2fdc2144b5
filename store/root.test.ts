import {openStore} from '.'
import {authFail, authSuccess, logoutSucceed, setEmail} from './auth'
import {setPluginUUID} from './pluginUUID'
import {getProfileInfoSuccess} from './profileInfo'

const ada = {id: 1, username: 'ada'}
const access = {token: 'a'}

test.each([
  ['a sign-out', false, logoutSucceed()],
  ['a refused sign-in', false, authFail()],
  ['another profile', false, authSuccess({id: 2}, {token: 'b'})],
  ['a renewed sign-in', true, authSuccess({...ada, username: 'ada2'}, {token: 'b'})],
  ['a changed address', true, setEmail('ada@example.test')],
])('%s keeps the private slices: %s', (_, kept, action) => {
  const store = openStore()
  store.dispatch(setPluginUUID('client'))
  store.dispatch(authSuccess(ada, access))
  store.dispatch(getProfileInfoSuccess(ada))
  store.dispatch(action)
  expect(store.getState().profileInfo.profile).toEqual(kept ? ada : null)
  expect(store.getState().pluginUUID.uuid).toBe('client')
})
