import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {CouponsList} from './CouponsList'

const Stack = createStackNavigator<Record<string, object | undefined>>()

test.each([
  [
    'the shop page from which one came opens again',
    {webViewUrl: 'https://shop.example/coat'},
    {feed: 1, webViewUrlParam: 'https://shop.example/coat'},
  ],
  ['without one the screen below stays as it was', undefined, {feed: 1}],
])('%s', async (_, params, expected) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(JSON.stringify({items: []})))
  const navigation = createNavigationContainerRef()
  const below = {name: 'HomeScreen', key: 'home', params: {feed: 1}}
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{index: 1, routes: [below, {name: 'CouponsListScreen', params}]}}
    >
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="HomeScreen" component={() => null} />
        <Stack.Screen name="CouponsListScreen" component={CouponsList as never} />
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  await screen.findByText('No Coupons Found')
  await act(async () => fireEvent.press(screen.getByLabelText('Back')))
  expect(navigation.getRootState()?.routes).toEqual([expect.objectContaining({key: 'home', params: expected})])
})
