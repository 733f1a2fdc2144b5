import {createNavigationContainerRef, NavigationContainer, type ParamListBase} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import type {WardrobeItem} from '@/api/records/wardrobe'
import {openStore} from '@/store'
import {getSelectedItemActionsSuccess} from '@/store/selectedItemActions'
import {withStore} from '@/testing/withStore'
import {OverlayHost} from '@/ui/overlay/Overlay'
import {ChangeStatusModalContentNew} from './ChangeStatusModalContentNew'

const Stack = createStackNavigator()
const actions = [
  {id: 21, key: 'RESELL', title: 'Resell', available: true, link: {screen: 'EditProductScreen', params: {a: 1}}},
  {id: 24, key: 'UPCYCLE', title: 'Upcycle', available: true, link: {screen: 'RecyclerListScreen'}},
  {
    id: 23,
    key: 'DONATE',
    title: 'Donate',
    available: true,
    children: [
      {title: 'Send by post', link: {screen: 'CharityListDonateScreen'}},
      {title: 'Drop off', link: {screen: 'MapScreen', params: {type: 'CHARITY'}}},
    ],
  },
  {id: 25, key: 'RENT', title: 'Rent', available: false, link: {screen: 'RentScreen'}},
]
const free: WardrobeItem = {id: 7, name: 'Wool coat', visibility: 'EVERYBODY', statuses: {resell: 0, swap: 0}}
const listed: WardrobeItem = {...free, statuses: {resell: 0, swap: 1, recycle: 1}}

const show = (item: WardrobeItem) => {
  const store = openStore()
  store.dispatch(getSelectedItemActionsSuccess(actions))
  const host = {handleActionModalSingleClick: jest.fn(), deleteStatusFromProduct: jest.fn(), hideModalAction: jest.fn()}
  const navigation = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={navigation}>
      <OverlayHost>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="ProfileScreen">
            {() => <ChangeStatusModalContentNew selectedItemToRunAction={item} {...host} />}
          </Stack.Screen>
          {['EditProductScreen', 'MapScreen'].map(name => (
            <Stack.Screen key={name} name={name}>
              {() => <Text>{name}</Text>}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </OverlayHost>
    </NavigationContainer>,
    {wrapper: withStore(store)},
  )
  return {...host, route: () => navigation.getCurrentRoute()}
}
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))

test('an action opens its screen for the item, and the menu closes', async () => {
  const {hideModalAction, route} = show(free)
  await press('Resell')
  await screen.findByText('EditProductScreen')
  expect(route()).toMatchObject({name: 'EditProductScreen', params: {a: 1, productId: 7}})
  expect(hideModalAction).toHaveBeenCalledTimes(1)
})

test('what is sold can only be deleted, whatever its statuses say', () => {
  show({...listed, bought: 1})
  expect(screen.queryByText('Resell')).toBeNull()
  expect(screen.getByText('Delete')).toBeOnTheScreen()
})

test.each([
  ['recycle', ['Upcycle']],
  ['donate', ['Donate', 'Send by post']],
])('the host starts to %s the item', async (action, presses) => {
  const {handleActionModalSingleClick, route} = show(free)
  for (const name of presses) await press(name)
  expect(handleActionModalSingleClick).toHaveBeenCalledWith(free, action)
  expect(route()).toMatchObject({name: 'ProfileScreen'})
})

test('an action with several ways unfolds them; one that is not offered does nothing', async () => {
  const {route} = show(free)
  await press('Rent')
  expect(route()).toMatchObject({name: 'ProfileScreen'})
  await press('Donate')
  await press('Drop off')
  await screen.findByText('MapScreen')
  expect(route()).toMatchObject({name: 'MapScreen', params: {type: 'CHARITY'}})
})

test('while one action runs, every other asks to end it first', async () => {
  const {deleteStatusFromProduct, handleActionModalSingleClick, route} = show(listed)
  for (const name of ['Upcycle', 'Resell']) {
    await press(name)
    expect(screen.getByText('Disable active status - are you sure?')).toBeOnTheScreen()
    await press('Cancel')
  }
  expect(deleteStatusFromProduct).not.toHaveBeenCalled()

  await press('Resell')
  await press('Continue')
  expect(deleteStatusFromProduct.mock.calls).toEqual([[7, 'swap']])
  expect(handleActionModalSingleClick).not.toHaveBeenCalled()
  expect(route()).toMatchObject({name: 'ProfileScreen'})
})
