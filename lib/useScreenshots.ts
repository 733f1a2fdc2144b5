import {useEffect, useEffectEvent} from 'react'

import {addScreenshotListener} from '@/platform/screenshot'
import {useAppStore} from '@/store'

/** Whoever takes a picture of the page wants to show it to somebody. A guest would have to sign in first. */
export const useScreenshots = (share: () => void, isOn = true) => {
  const store = useAppStore()
  const taken = useEffectEvent(() => {
    if (store.getState().auth.isLoggedIn) share()
  })
  useEffect(() => {
    if (isOn) return addScreenshotListener(() => taken())
  }, [isOn])
}
