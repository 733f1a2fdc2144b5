import {render, screen} from '@testing-library/react-native'
import {StyleSheet, Text} from 'react-native'

import {Touchable} from './Touchable'

test('what is disabled looks and sounds so, also without anything to do', () => {
  render(
    <Touchable disabled>
      <Text>Choose</Text>
    </Touchable>,
  )
  const button = screen.getByRole('button', {name: 'Choose', disabled: true})
  expect(StyleSheet.flatten(button.props.style).opacity).toBeLessThan(1)
})
