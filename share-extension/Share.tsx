import type {ComponentProps} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'react-redux'

import {store} from '@/store'
import {ShareSheet} from './ShareSheet'

/** The share extension: a process of its own, with a store that nobody fills. */
export const Share = (given: ComponentProps<typeof ShareSheet>) => (
  <SafeAreaProvider>
    <Provider store={store}>
      <ShareSheet {...given} />
    </Provider>
  </SafeAreaProvider>
)
