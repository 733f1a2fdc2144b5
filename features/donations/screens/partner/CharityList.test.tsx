import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {CarrierList} from './CarrierList'
import {CharityList} from './CharityList'

const Stack = createStackNavigator<Record<string, object | undefined>>()
const navigation = createNavigationContainerRef()

test('own clothes go to a charity that was chosen before, and Back leads to no step of it', async () => {
  const carriers = [{id: 12, name: 'Free Post', info: {price: 0}}]
  const answers = [
    {status: 'must_choosen', carriers},
    {status: 'display', id: 9},
  ]
  const sent: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const {body} = options ?? {}
    if (!String(url).includes('/actions/donate')) return new Response('{}')
    sent.push([...(body as unknown as Iterable<[string, string]>)].map(pair => pair.join('=')).join(' '))
    return new Response(JSON.stringify(answers.shift()))
  })

  const params = {charitiesList: [{id: 3, logo: 'logo.png'}], charityId: '3', selectedProductIDS: [7, 8]}
  const routes = [{name: 'ProfileScreen'}, {name: 'CharityListDonateScreen', params}]
  render(
    <NavigationContainer ref={navigation} initialState={{routes}}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="ProfileScreen" component={() => null} />
        <Stack.Screen name="CharityListDonateScreen" component={CharityList as never} />
        <Stack.Screen name="CarrierListDonateScreen" component={CarrierList as never} />
        <Stack.Screen name="DonateThanksPageScreen" component={() => null} />
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  const carrier = await screen.findByText('GET YOUR SHIPPING LABEL')
  await act(async () => fireEvent.press(carrier))

  expect(sent).toEqual(['status=1 charity_id=3 ids[]=7 ids[]=8', 'status=1 charity_id=3 carrier_id=12 ids[]=7 ids[]=8'])
  expect(navigation.getRootState()?.routes).toMatchObject([
    {name: 'ProfileScreen'},
    {name: 'DonateThanksPageScreen', params: {id: 9, logo: 'logo.png'}},
  ])
})
