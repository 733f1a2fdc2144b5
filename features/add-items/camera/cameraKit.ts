import {useSyncExternalStore} from 'react'
import {AppState} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

import {space} from '@/ui/theme/themed'

export const MAX_ZOOM_FACTOR = 10
/** The room below each round control of a column. */
export const CONTENT_SPACING = 15
export const CONTROL_BUTTON_SIZE = 44
export const CAPTURE_BUTTON_SIZE = 78
/** The ground of the round controls. */
export const controlGround = 'rgba(140, 140, 140, 0.3)'

/** How far from the edges the controls stand. */
export const useSafeAreaPadding = () => {
  const {top, right, bottom, left} = useSafeAreaInsets()
  return {
    paddingTop: top + space.l,
    paddingRight: right + space.l,
    paddingBottom: bottom + space.l,
    paddingLeft: left + space.l,
  }
}

const subscribe = (notify: () => void) => {
  const watch = AppState.addEventListener('change', notify)
  return () => watch.remove()
}

/** Whether the app is in the foreground, or on its way there. */
export const useIsForeground = () => useSyncExternalStore(subscribe, () => AppState.currentState !== 'background')
