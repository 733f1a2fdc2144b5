import {useState} from 'react'
import {Platform, RefreshControl} from 'react-native'

import {colors} from '../theme/colors'

/** Lets people pull a scroll view down to load again. The spinner shows for a pull alone, not for other reloads. */
export const usePull = (isRunning: boolean, pull: () => void) => {
  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !isRunning) setIsPulled(false)
  // Browsers have no pull, and their stand-in for the control turns a conversation upside down.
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
