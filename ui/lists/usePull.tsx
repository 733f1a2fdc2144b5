import {useState} from 'react'
import {Platform, RefreshControl} from 'react-native'

import {colors} from '../theme/colors'

/** What a scroll view needs to load again when it is pulled down. Only a pull shows the sign, no other reload. */
export const usePull = (isRunning: boolean, pull: () => void) => {
  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !isRunning) setIsPulled(false)
  // Browsers have no pull, and what stands there in its place turns a conversation upside down.
  if (Platform.OS === 'web') return undefined
  return (
    <RefreshControl
      refreshing={isPulled}
      tintColor={colors.accent}
      colors={[colors.accent]}
      onRefresh={() => {
        setIsPulled(true)
        pull()
      }}
    />
  )
}
