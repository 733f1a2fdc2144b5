import {act, renderHook} from '@testing-library/react-native'

import {openStore} from '@/store'
import {authSuccess, logoutSucceed} from '@/store/auth'
import {withStore} from '@/testing/withStore'
import type {ItemForm} from './formValues'
import {useItemForm} from './useItemForm'

test.each([
  ['waits for the next form', 1, 'Coat'],
  ['is for nobody who signs in later', 2, ''],
])('a new item that is left %s', (_, next, name) => {
  const store = openStore()
  const signIn = (id: number) => store.dispatch(authSuccess({id}, {token: 'one'}))
  const open = () => renderHook(() => useItemForm({name: ''} as ItemForm), {wrapper: withStore(store)})
  signIn(1)
  const {result, unmount} = open()
  act(() => result.current.change({name: 'Coat'}))
  if (next !== 1)
    act(() => {
      store.dispatch(logoutSucceed())
      signIn(next)
    })
  unmount()
  expect(open().result.current.form.name).toBe(name)
})
