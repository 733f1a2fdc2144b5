import type {NavigationContainerRef, ParamListBase} from '@react-navigation/native'

/**
 * Tells whether a press lands on a screen that it wasn't meant for: the second one of a double press, after the first has
 * opened that screen.
 */
export const strayPress = (navigation: Pick<NavigationContainerRef<ParamListBase>, 'getRootState'>) => {
  let open: string[] = []
  return (isSecond: boolean) => {
    const now = navigation.getRootState()?.routes.map(({key}) => key) ?? []
    if (isSecond) return !open.includes(now.at(-1)!)
    open = now
    return false
  }
}
