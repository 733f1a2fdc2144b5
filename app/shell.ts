import {createContext, useContext} from 'react'
import type {ViewStyle} from 'react-native'
import type {AnimatedStyle} from 'react-native-reanimated'

import type {ScreenProps, ScrollMenus} from '@/ui/screen'

/** What all screens and their frames share. */
export type Shell = ScrollMenus &
  Pick<ScreenProps, 'echo' | 'scrollToTop' | 'setScrollToTop' | 'handleCheckOneSignalExternalUserId'> & {
    animatedStylesMenuBottom: AnimatedStyle<ViewStyle>
  }

export const ShellContext = createContext<Shell | undefined>(undefined)

export const useShell = () => {
  const shell = useContext(ShellContext)
  if (!shell) throw new Error('A frame stands inside the screen stack.')
  return shell
}
