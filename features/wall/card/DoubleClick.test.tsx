import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {DoubleClick} from './DoubleClick'

test.each([
  ['one tap acts when no second can follow', [0], ['single']],
  ['two quick taps act once', [0, 150], ['double']],
  ['two slow ones act twice', [0, 250], ['single', 'single']],
])('%s', (_, times, expected) => {
  jest.useFakeTimers()
  const heard: string[] = []
  render(
    <DoubleClick singleTap={() => heard.push('single')} doubleTap={() => heard.push('double')}>
      <Text>Coat</Text>
    </DoubleClick>,
  )
  times.forEach((time, at) => {
    jest.advanceTimersByTime(time - (times[at - 1] ?? 0))
    fireEvent.press(screen.getByRole('button'))
  })
  expect(heard).toHaveLength(expected.length - (expected[0] === 'double' ? 0 : 1))
  jest.advanceTimersByTime(200)
  expect(heard).toEqual(expected)
})
