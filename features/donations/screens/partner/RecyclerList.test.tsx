import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {RecyclerListScreen} from './RecyclerListScreen'

const Stack = createStackNavigator<Record<string, object | undefined>>()
const product = {id: 701, title: 'Cushion', price: 15}
const recycler = {id: 8, name: 'Kestrow', logo: 'logo.png', upcycle_items: [product]}

test.each([
  [
    'clothes that were chosen are made into the product',
    {recycler, upcycle_items: [product], selectedProductIDS: [7]},
    {name: 'CheckoutScreen', params: {type: 'buy_now', id: 701, items: [7]}},
  ],
  [
    'without any, they are chosen next',
    undefined,
    {name: 'PreUpcycleScreen', params: {recyclerID: 8, recyclerLogo: 'logo.png', upcycleItemId: 701}},
  ],
])('%s', async (_, params, next) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(JSON.stringify({recyclers: [recycler]})))
  const navigation = createNavigationContainerRef()
  render(
    <NavigationContainer ref={navigation} initialState={{routes: [{name: 'RecyclerListScreen', params}]}}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="RecyclerListScreen" component={RecyclerListScreen as never} />
        <Stack.Screen name="CheckoutScreen" component={() => null} />
        <Stack.Screen name="PreUpcycleScreen" component={() => null} />
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  const select = await screen.findByText('SELECT')
  await act(async () => fireEvent.press(select))
  expect(navigation.getCurrentRoute()).toMatchObject(next)
})
