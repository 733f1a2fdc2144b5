import {fireEvent, render, screen} from '@testing-library/react-native'

import {addLayer} from '@/platform/backSteps'
import {PressGuard} from '@/platform/PressGuard'
import {strayPress} from './strayPress'

test.each([
  ['a double press that opens a screen means nothing there', true, 200, 5, ['list', 'form'], false],
  ['a double press that opens a sheet or a step means nothing there', true, 200, 5, ['list'], true],
  ['a double press within a screen', false, 200, 5, ['list'], false],
  ['two quick steps back', false, 200, 5, [], false],
  ['a quick press elsewhere, as on Back', false, 200, 200, ['list', 'form'], false],
  ['a later press in the same place', false, 800, 5, ['list', 'form'], false],
])('%s', (_, isIgnored, time, distance, after, hasSheet) => {
  let open = ['home', 'list']
  const getRootState = () => ({routes: open.map(key => ({key}))}) as never
  render(<PressGuard testID="app" ignores={strayPress({getRootState})} />)
  const press = (timestamp: number, pageX: number) =>
    fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture', {nativeEvent: {timestamp, pageX, pageY: 9}})

  expect(press(10_000, 50)).toBe(false)
  open = ['home', ...after]
  const close = hasSheet ? addLayer({close: () => {}}) : undefined
  expect(press(10_000 + time, 50 + distance)).toBe(isIgnored)
  close?.()
})
