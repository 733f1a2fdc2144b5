import {createNavigationContainerRef, NavigationContainer, type ParamListBase} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import * as analytics from '@/platform/analytics'
import {withStore} from '@/testing/withStore'
import {DetailsHeader, type DetailsHeaderProps} from './DetailsHeader'

const Stack = createStackNavigator()
const order: string[] = []
const logged = jest.spyOn(analytics, 'logEvent').mockImplementation(async () => {})
const note = (text: string) => () => void order.push(text)
const handlers = {onClick: note('clicked'), onCloseHandler: note('closed'), topBackAction: note('left')}

const open = async (props: DetailsHeaderProps) => {
  const navigation = createNavigationContainerRef<ParamListBase>()
  const Header = () => <DetailsHeader {...handlers} {...props} />
  const screens = ['NotificationsScreen', 'MenuScreen', 'SearchV2Screen', 'MainScreen', 'CheckoutScreen']
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="OrdersScreen" component={Header} />
        {screens.map(name => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  return async (label: string) => {
    await act(async () => fireEvent.press(screen.getByRole('button', {name: label})))
    await waitFor(() => expect(logged).toHaveBeenCalled())
    return navigation.getCurrentRoute()
  }
}

beforeEach(() => {
  order.length = 0
  logged.mockClear()
})

test.each<[string, DetailsHeaderProps, string, unknown, string[], object]>([
  ['Back', {}, 'OrdersScreen', undefined, ['clicked'], {value: 'Back', tap_element_id: 'top_navbar_back'}],
  ['Menu', {hideBackButton: true}, 'MenuScreen', undefined, ['closed'], {value: 'Menu', tab_name: 'MenuScreen'}],
  ['Messages', {}, 'NotificationsScreen', undefined, [], {value: 'Messages', tab_name: 'NotificationsScreen'}],
  ['Cart', {showCartButton: true}, 'CheckoutScreen', undefined, ['left'], {value: 'Cart'}],
  ['Search', {}, 'SearchV2Screen', undefined, ['closed'], {value: 'Search', tab_name: 'MainScreen'}],
  ['Home', {}, 'MainScreen', null, ['closed'], {value: 'Home'}],
  ['Browse', {}, 'MainScreen', 'discover', ['closed'], {value: 'Discover'}],
  ['Share', {}, 'MainScreen', 'other-wardrobes', ['closed'], {value: 'Share'}],
  ['Care', {}, 'MainScreen', 'second-life', ['closed'], {value: 'Care'}],
])('%s does its own before it leaves', async (label, props, route, tab, calls, event) => {
  const press = await open(props)
  const {name, params} = (await press(label)) as {name: string; params?: {tab?: unknown}}
  expect([name, params?.tab]).toEqual([route, tab])
  expect(order).toEqual(calls)
  expect(logged.mock.calls[0]?.[1]).toMatchObject({place: 'top navbar', ...event})
})
