import {fireEvent, render, screen} from '@testing-library/react-native'

import {PressGuard} from '@/platform/PressGuard'
import {strayPress} from './strayPress'

test.each([
  ['a double press that opens a screen means nothing there', true, 200, 5, ['list', 'form']],
  ['a double press within a screen', false, 200, 5, ['list']],
  ['two quick steps back', false, 200, 5, []],
  ['a quick press elsewhere, as on Back', false, 200, 200, ['list', 'form']],
  ['a later press in the same place', false, 800, 5, ['list', 'form']],
])('%s', (_, isIgnored, time, distance, after) => {
  let open = ['home', 'list']
  const getRootState = () => ({routes: open.map(key => ({key}))}) as never
  render(<PressGuard testID="app" ignores={strayPress({getRootState})} />)
  const press = (timestamp: number, pageX: number) =>
    fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture', {nativeEvent: {timestamp, pageX, pageY: 9}})

  expect(press(10_000, 50)).toBe(false)
  open = ['home', ...after]
  expect(press(10_000 + time, 50 + distance)).toBe(isIgnored)
})
