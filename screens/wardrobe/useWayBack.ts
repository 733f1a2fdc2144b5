import {useLeaveFor} from '@/ui/navigate'
import type {ScreenProps} from '@/ui/screen'

/** Goes back; home from a screen that a link opened. */
export const useWayBack = (navigation: Pick<ScreenProps['navigation'], 'canGoBack' | 'goBack'>) => {
  const leaveFor = useLeaveFor()
  return () => (navigation.canGoBack() ? navigation.goBack() : leaveFor('MainScreen'))
}
