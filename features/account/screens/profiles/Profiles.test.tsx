import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {render, waitFor} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {Profiles} from './Profiles'

const Stack = createStackNavigator<Record<string, object | undefined>>()

test('a profile that was just made is signed in, even if something has lifted the busy layer meanwhile', async () => {
  const sent: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    sent.push(String(url))
    return new Response('{}', {status: 422})
  })
  render(
    <NavigationContainer initialState={{routes: [{name: 'ProfilesScreen', params: {loginUserId: 51}}]}}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="ProfilesScreen" component={Profiles as never} />
      </Stack.Navigator>
    </NavigationContainer>,
    {wrapper: withStore()},
  )
  await waitFor(() => expect(sent).toContainEqual(expect.stringMatching(/profiles\/51\/login/)))
})
