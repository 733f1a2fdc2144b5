import {createNavigationContainerRef, NavigationContainer, type ParamListBase} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render, screen} from '@testing-library/react-native'
import {useEffect} from 'react'
import {Keyboard, StyleSheet, Text} from 'react-native'

import {withStore} from '@/testing/withStore'
import type {Translated} from '../i18n/translate'
import {CustomTabView} from '../tabs/CustomTabView'
import {Overlay, OverlayHost} from './Overlay'

const Stack = createStackNavigator()
const navigation = createNavigationContainerRef<ParamListBase>()
const routes = ['shown', 'waiting'].map(key => ({key, title: key as Translated}))

const Orders = () => (
  <CustomTabView
    routes={routes}
    index={0}
    setIndex={() => {}}
    renderScene={({key}) => (
      <Overlay>
        <Text>{key} is busy</Text>
      </Overlay>
    )}
  />
)

test('only the page that somebody sees covers the screen', async () => {
  render(
    <NavigationContainer ref={navigation}>
      <OverlayHost>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="Orders" component={Orders} />
          <Stack.Screen name="Login">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </OverlayHost>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  const busy = () => screen.queryAllByText(/busy/).map(({props}) => props.children.join(''))
  expect(busy()).toEqual(['shown is busy'])
  await act(async () => navigation.navigate('Login'))
  expect(busy()).toEqual([])
  await act(async () => navigation.goBack())
  expect(busy()).toEqual(['shown is busy'])
})

test('what opens from inside a layer stands above it, however high that one is', () => {
  render(
    <OverlayHost>
      <Overlay order={1000}>
        <Text>Sheet</Text>
        <Overlay isModal>
          <Text>Question</Text>
        </Overlay>
      </Overlay>
    </OverlayHost>,
    {wrapper: withStore()},
  )
  const views = screen.UNSAFE_root.findAll(({type}) => String(type) === 'View')
  const orders = views.map(({props}) => StyleSheet.flatten(props.style)?.zIndex).filter(Boolean)
  expect(orders).toEqual([1000, 1000])
  // A screen reader finds the upper one alone.
  expect(screen.queryByText('Sheet')).toBeNull()
  expect(screen.getByText('Question')).toBeOnTheScreen()
})

test('a phone’s keyboard leaves what is covered before the field of a dialog takes it', () => {
  const steps: string[] = []
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('leaves'))
  const Field = () => {
    useEffect(() => void steps.push('comes'), [])
    return null
  }
  const page = (isOpen: boolean) => (
    <OverlayHost>
      <Text>Chat</Text>
      {isOpen && (
        <Overlay isModal>
          <Field />
        </Overlay>
      )}
    </OverlayHost>
  )
  const {rerender} = render(page(false), {wrapper: withStore()})
  expect(steps).toEqual([])
  rerender(page(true))
  expect(steps).toEqual(['leaves', 'comes'])
})
