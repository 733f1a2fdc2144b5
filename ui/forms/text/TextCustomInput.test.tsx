import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'

import {openStore} from '@/store'
import {clearFormErrors, setFormErrors} from '@/store/formErrors'
import {withStore} from '@/testing/withStore'
import {TextCustomInput} from './TextCustomInput'

test("the server's messages for a field show until the form clears them, also in a field that comes later", () => {
  const store = openStore()
  store.dispatch(setFormErrors({email: ['This address is taken.', 'Try another one.'], password: ['Too short.']}))
  render(<TextCustomInput name="Email" errorCode="email" />, {wrapper: withStore(store)})
  expect(screen.getByText('This address is taken. Try another one.')).toBeOnTheScreen()
  expect(screen.queryByText(/Too short/)).toBeNull()

  act(() => void store.dispatch(setFormErrors({email: ['No such address.']})))
  expect(screen.getByText('No such address.')).toBeOnTheScreen()
  act(() => void store.dispatch(clearFormErrors()))
  expect(screen.queryByText('No such address.')).toBeNull()
})

test('a password is masked until its eye is pressed', () => {
  render(<TextCustomInput name="Password" type="password" value="secret" />, {wrapper: withStore()})
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true)
  fireEvent.press(screen.getByLabelText('Show password'))
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false)
})

test('earlier searches show while one types; a choice closes them', () => {
  const Search = () => {
    const [phrase, setPhrase] = useState('')
    return (
      <TextCustomInput
        placeholder="Search"
        value={phrase}
        minCharacters={5}
        searchHistoryResults={[{phrase: 'red'}, {phrase: 'linen'}]}
        handleSetSearchPhrase={setPhrase}
      />
    )
  }
  render(<Search />, {wrapper: withStore()})
  expect(screen.queryByText('linen')).toBeNull()
  fireEvent(screen.getByLabelText('Search'), 'focus')
  fireEvent.press(screen.getByText('red'))
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('red')
  expect(screen.queryByText('linen')).toBeNull()
  expect(screen.getByText('Min. 5 characters')).toBeOnTheScreen()
})

test.each([
  ['the placeholder before the name', {name: 'email', placeholder: 'Your email'}, 'Your email'],
  ['the name in a field of several lines', {name: 'Story', placeholder: 'Tell us', multiline: true}, 'Story'],
])('the label is %s', (_, props, label) => {
  render(<TextCustomInput {...props} />, {wrapper: withStore()})
  expect(screen.getByLabelText(label)).toBeOnTheScreen()
})

test.each([
  ['a button that clears it', {handleClearInput: jest.fn()}, 40],
  ["the caller's own button beside that", {handleClearInput: jest.fn(), isRightElement: true}, 145],
  ['words to press', {titleActionElement: () => <Text testID="change">Change</Text>}, 90],
])('long text ends before %s', (_, props, room) => {
  render(<TextCustomInput name="City" value="Llanfairpwllgwyngyll" {...props} />, {wrapper: withStore()})
  const action = screen.queryByTestId('change')
  if (action) fireEvent(action, 'layout', {nativeEvent: {layout: {width: 90}}})
  const {paddingRight} = StyleSheet.flatten(screen.getByLabelText('City').props.style)
  expect(paddingRight).toBeGreaterThanOrEqual(room)
})
