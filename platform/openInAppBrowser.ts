import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync, WebBrowserPresentationStyle} from 'expo-web-browser'
import {AppState, Platform} from 'react-native'

import {isHarmless} from './address'
import {alert} from './alert'
import {getColorScheme} from './colorScheme'
import {openOutside} from './openOutside'

export type BrowserOptions = {dismiss?: 'cancel' | 'close'; isDark?: boolean}
/** How a page was left: "cancel" by its user; "unavailable" when the app will not hear of it. */
export type BrowserResult = 'cancel' | 'other' | 'unavailable'

/** Shows a page above the app and waits until it is closed. */
export const openInAppBrowser = async (
  url: string,
  {dismiss = 'cancel', isDark = getColorScheme() === 'dark'}: BrowserOptions = {},
): Promise<BrowserResult> => {
  if (!isHarmless(url)) return 'unavailable'
  const [bars, controls] = isDark ? ['black', 'white'] : ['white', 'black']
  try {
    if (!(await isAvailable())) {
      await openOutside(url)
      return 'unavailable'
    }
    const left = returned()
    const {type} = await openBrowserAsync(url, {
      dismissButtonStyle: dismiss,
      toolbarColor: bars,
      secondaryToolbarColor: bars,
      controlsColor: controls,
      presentationStyle: WebBrowserPresentationStyle.OVER_FULL_SCREEN,
      showTitle: true,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: true,
    })
    if (type !== 'opened') return type === 'cancel' ? 'cancel' : 'other'
    // Android tells when the page has opened, not when it is closed.
    await left
    return 'cancel'
  } catch (error) {
    alert((error as Error).message)
    return 'unavailable'
  }
}

const isAvailable = async () =>
  Platform.OS !== 'android' || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0

/** Done when the app has been left and is in front again. */
const returned = () =>
  new Promise<void>(resolve => {
    let isAway = false
    const watch = AppState.addEventListener('change', state => {
      if (state !== 'active') isAway = true
      else if (isAway) {
        watch.remove()
        resolve()
      }
    })
  })
