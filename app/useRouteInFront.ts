import {NavigationContainerRefContext} from '@react-navigation/native'
import {useCallback, useContext, useSyncExternalStore} from 'react'

const never = () => {}

/** The name of the screen in front, for what stands beside the screens. */
export const useRouteInFront = () => {
  const navigation = useContext(NavigationContainerRefContext)
  const subscribe = useCallback((notify: () => void) => navigation?.addListener('state', notify) ?? never, [navigation])
  return useSyncExternalStore(subscribe, () => navigation?.getCurrentRoute()?.name)
}
