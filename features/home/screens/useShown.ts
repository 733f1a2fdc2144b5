import {useState} from 'react'

import type {Params} from '@/ui/screen'
import {enterScreen, followParams, type Shown} from './shown'

const start: Shown = {tab: 'home', searchPhrase: null, reloadBrowse: false, reloadWardrobes: false}

/** What the main screen shows, as navigations and sign-ins change it. */
export const useShown = (params: Params<'MainScreen'>, isFocused: boolean, token?: string) => {
  const [shown, setShown] = useState(start)
  const [followed, setFollowed] = useState<typeof params>()
  const [last, setLast] = useState<{isFocused: boolean; token?: string}>({isFocused: false})

  // The same tab or brand may be asked for twice: each navigation brings a record of its own.
  const isSent = followed !== params
  const isEntered = isFocused && (!last.isFocused || last.token !== token)
  if (isSent) setFollowed(params)
  if (isEntered) setLast({isFocused, token})
  else if (last.isFocused !== isFocused) setLast({...last, isFocused})
  if (isSent || isEntered) {
    const next = isSent ? followParams(shown, params) : shown
    setShown(isEntered ? enterScreen(next, params, {token, before: last.token}) : next)
  }
  const change = (part: Partial<Shown>) => setShown(now => ({...now, ...part}))
  return {shown, change}
}
