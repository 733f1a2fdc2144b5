import {useSyncExternalStore} from 'react'

import {getColorScheme, onColorScheme} from '@/platform/colorScheme'

/** What the device wears. */
export const useColorScheme = () => useSyncExternalStore(onColorScheme, getColorScheme)
