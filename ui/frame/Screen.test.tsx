import {createNavigationContainerRef, NavigationContainer, type ParamListBase} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {ComponentProps} from 'react'

import {withStore} from '@/testing/withStore'
import {Text} from '../Text'
import {Screen} from './Screen'

const Stack = createStackNavigator()
const leave = jest.fn()

const open = async (props: ComponentProps<typeof Screen>) => {
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={navigation} initialState={{index: 1, routes: [{name: 'Home'}, {name: 'Orders'}]}}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="Orders">{() => <Screen {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  return {
    back: async () => {
      await act(async () => fireEvent.press(screen.getByRole('button', {name: 'Back'})))
      return navigation.getCurrentRoute()?.name
    },
  }
}
const right = <Text>Tip</Text>

beforeEach(() => leave.mockClear())

test.each<[string, ComponentProps<typeof Screen>, string[], string[]]>([
  ['a title', {title: 'Orders', right}, ['Orders', 'Tip'], ['Search', 'Care']],
  ['the menu', {menu: true, title: 'Orders', right}, ['Orders', 'Tip', 'Search', 'Care'], []],
  ['the short menu', {menu: 'short'}, ['Search'], ['Care']],
])('%s leads back, unless the screen has a way of its own', async (_, props, shown, missing) => {
  const {back} = await open(props)
  const find = (name: string) => screen.queryByText(name) ?? screen.queryByRole('button', {name})
  for (const name of shown) expect(find(name)).toBeTruthy()
  for (const name of missing) expect(find(name)).toBeNull()
  expect(await back()).toBe('Home')

  screen.unmount()
  const own = await open({...props, onBack: leave})
  expect(await own.back()).toBe('Orders')
  expect(leave).toHaveBeenCalledTimes(1)
})

test('nothing stands above a screen that names nothing', async () => {
  await open({})
  expect(screen.queryByRole('button')).toBeNull()
})
