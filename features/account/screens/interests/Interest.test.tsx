import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withNavigation} from '@/testing/withStore'
import {Interest} from './Interest'

const Stack = createStackNavigator()

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('a changed choice of brands is saved with all other interests, and outlives a refusal', async () => {
  const preferences = {
    gender: [{id: 155, value: 'Women'}],
    types: [{id: 1, value: 'Vintage'}],
    categories: [{id: 2, value: 'Coats'}],
    sizes: [{id: 3, value: 'M'}],
    colours: [{id: 4, value: 'Black'}],
    brands: [
      {id: 5, name: 'Adira'},
      {id: 6, name: 'Bo'},
    ],
  }
  const saved: unknown[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, {method, body} = {}) => {
    if (!String(url).includes('/preferences')) return new Response('{"items": []}')
    if (method !== 'POST') return new Response(JSON.stringify(preferences))
    saved.push(JSON.parse(body as string))
    return saved.length > 1 ? new Response('{"status": "success"}') : new Response('{}', {status: 500})
  })
  render(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="SettingsScreen">{() => <Interest />}</Stack.Screen>
    </Stack.Navigator>,
    {wrapper: withNavigation()},
  )
  const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))
  await screen.findByText('Favourite Brands')
  await press('Favourite Brands')
  await act(async () => fireEvent.press(screen.getByLabelText('Adira')))
  await press('Finish')
  expect(screen.queryByLabelText('Adira')).toBeNull()
  await press('Finish')
  expect(screen.getByText('2 Brands Selected')).toBeOnTheScreen()
  const whole = {gender: [155], sizes: [3], colours: [4], brands: [6], categories: [2], types: ['Vintage']}
  expect(saved).toEqual([whole, whole])
})
