import {openParts, type Navigation} from '@/platform/backSteps'

/**
 * Tells whether a press lands on what it wasn't meant for: the second one of a double press, after the first has opened a
 * screen, a sheet or the next step of a form.
 */
export const strayPress = (navigation: Pick<Navigation, 'getRootState'>) => {
  let open: unknown[] = []
  return (isSecond: boolean) => {
    const now = openParts(navigation)
    if (isSecond) return now.some(part => !open.includes(part))
    open = now
    return false
  }
}
