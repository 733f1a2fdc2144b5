import {NavigationContainerRefContext} from '@react-navigation/native'
import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack'
import {useContext, useEffect, useState} from 'react'

import {readRouteFrom} from '@/lib/currentRoute'
import {appPlatform} from '@/platform/device'
import {useAppStore} from '@/store'
import {useTheme} from '@/ui/theme/useTheme'
import {firstRoute} from './firstRoute'
import {frames} from './frames'
import {ShellContext} from './shell'
import {useEcho} from './useEcho'
import {useScrollMenus} from './useScrollMenus'
import {useServices} from './useServices'

const Stack = createStackNavigator()

const slide = {animation: 'timing', config: {duration: 100}} as const
const motion: StackNavigationOptions =
  appPlatform === 'android' ? {animation: 'none'} : {transitionSpec: {open: slide, close: slide}}

/** Every screen of the app, with what they share. */
export function ScreenStack() {
  const {themeMainBackgroundColor} = useTheme()
  const {animatedStylesMenuBottom, resetScrollSettings, ...menus} = useScrollMenus()
  const {echo} = useEcho()
  const [scrollToTop, setScrollToTop] = useState(0)
  const {handleCheckOneSignalExternalUserId} = useServices()
  const navigation = useContext(NavigationContainerRefContext)
  const store = useAppStore()
  const [initialRouteName] = useState(() => firstRoute(store.getState()))

  useEffect(() => readRouteFrom(() => navigation?.getCurrentRoute()?.name), [navigation])

  return (
    <ShellContext
      value={{
        ...menus,
        resetScrollSettings,
        echo,
        animatedStylesMenuBottom,
        scrollToTop,
        setScrollToTop,
        handleCheckOneSignalExternalUserId,
      }}
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{
          headerShown: false,
          headerMode: 'float',
          cardStyle: {flex: 1, backgroundColor: themeMainBackgroundColor},
          ...motion,
        }}
        // Another list may stand at its top, where hidden menus would be out of reach.
        screenListeners={{focus: resetScrollSettings}}
      >
        {frames.map(({name, getId, Frame}) => (
          <Stack.Screen key={name} name={name} getId={getId} component={Frame} />
        ))}
      </Stack.Navigator>
    </ShellContext>
  )
}
