import type {ReactNode} from 'react'
import {Provider} from 'react-redux'

import {openStore} from '@/store'

/** What a component under test stands in: `render(<Field />, {wrapper: withStore()})`. */
export const withStore =
  (store = openStore()) =>
  ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>
