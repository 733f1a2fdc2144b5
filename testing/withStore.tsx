import {NavigationContainer} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {Provider} from 'react-redux'

import {openStore} from '@/store'

/** What a component under test stands in: `render(<Field />, {wrapper: withStore()})`. */
export const withStore =
  (store = openStore()) =>
  ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>

/** The same for what leads to other screens. */
export const withNavigation = (store = openStore()) => {
  const Store = withStore(store)
  return ({children}: {children: ReactNode}) => (
    <Store>
      <NavigationContainer>{children}</NavigationContainer>
    </Store>
  )
}
