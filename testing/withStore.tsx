import type {ReactNode} from 'react'
import {Provider} from 'react-redux'

import {openStore} from '@/store'

/** What a component under test stands in: `render(<Field />, {wrapper: withStore({formErrors})})`. */
export const withStore = (...state: Parameters<typeof openStore>) => {
  const store = openStore(...state)
  return ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>
}
