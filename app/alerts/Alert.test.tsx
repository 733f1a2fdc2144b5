import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {report} from '@/platform/crash'
import {openStore} from '@/store'
import {openAlertMobile, type AlertType} from '@/store/modalAlertMobile'
import {withStore} from '@/testing/withStore'
import {Alert} from './Alert'

jest.mock('@/platform/crash', () => ({report: jest.fn()}))

const open = () => {
  const store = openStore()
  store.dispatch(openAlertMobile('error', 'Before the first screen'))
  render(<Alert />, {wrapper: withStore(store)})
  const alert = (type: AlertType, message: string, duration?: number, onRedirect?: () => void) =>
    act(() => void store.dispatch(openAlertMobile(type, message, 'More', '', onRedirect, duration)))
  return {alert}
}
const pass = (time: number) => act(() => void jest.advanceTimersByTime(time))
const see = (text: string) => !!screen.queryByText(text)

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

test.each<[AlertType, number | undefined, number, number]>([
  ['success', undefined, 1300, 0],
  ['success', 5000, 5000, 0],
  ['error', undefined, 1300, 1],
  ['payment_error', 5000, 2000, 0],
  ['donate_success', 1000, 3000, 0],
])('%s given %s ms stays for %s ms', (type, duration, time, reports) => {
  const {alert} = open()
  expect(see('Before the first screen')).toBe(false)
  for (const _ of ['once', 'and again']) {
    alert(type, 'Hello', duration)
    pass(time - 1)
    expect(see('Hello')).toBe(true)
    pass(1)
    expect(see('Hello')).toBe(false)
  }
  expect(report).toHaveBeenCalledTimes(reports * 2)
})

test('a server error takes the message away and is only reported', () => {
  const {alert} = open()
  alert('success', 'Saved')
  alert('error', 'Server Error')
  expect(see('Saved') || see('Server Error')).toBe(false)
  expect(report).toHaveBeenCalledWith('Server Error')
})

test('a notice shows until the first one is over, and a tap answers the newest', () => {
  const {alert} = open()
  const [first, second] = [jest.fn(), jest.fn()]
  alert('innAppNotification', 'Ada likes it', undefined, first)
  pass(3000)
  alert('innAppNotification', 'Tom likes it', undefined, second)
  expect(see('Ada likes it')).toBe(false)
  pass(1999)
  expect(see('Tom likes it')).toBe(true)
  pass(1)
  expect(see('Tom likes it')).toBe(false)

  alert('innAppNotification', 'Eve likes it', undefined, second)
  fireEvent.press(screen.getByText('Eve likes it'))
  expect(see('Eve likes it')).toBe(false)
  expect([first, second].map(({mock}) => mock.calls.length)).toEqual([0, 1])
  expect(report).not.toHaveBeenCalled()
})
