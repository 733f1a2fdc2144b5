import {NavigationContext} from '@react-navigation/native'
import {useContext, useEffect, useEffectEvent} from 'react'

import {addScreenshotListener} from '@/platform/screenshot'
import {useAppStore} from '@/store'

/**
 * Whoever takes a picture of the page wants to show it to somebody. A guest would have to sign in first, and a picture of
 * a screen above this one is no picture of this page.
 */
export const useScreenshots = (share: () => void, isOn = true) => {
  const store = useAppStore()
  const navigation = useContext(NavigationContext)
  const taken = useEffectEvent(() => {
    if (store.getState().auth.isLoggedIn && (navigation?.isFocused() ?? true)) share()
  })
  useEffect(() => {
    if (isOn) return addScreenshotListener(() => taken())
  }, [isOn])
}
