import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {startWorkers} from '@/api/workers'
import type {Tip} from '@/api/records/tips'
import {requestReview} from '@/platform/storeReview'
import {openStore} from '@/store'
import {setTip, setTipWithCallback} from '@/store/tips'
import {withStore} from '@/testing/withStore'
import {Tips} from './Tips'

jest.mock('@/platform/crash', () => ({report: jest.fn()}))
jest.mock('@/platform/storeReview', () => ({requestReview: jest.fn()}))
const mockNavigate = jest.fn()
jest.mock('@/ui/navigate', () => ({useNavigate: () => mockNavigate}))

startWorkers()

const open = (tip: Tip) => {
  const store = openStore()
  const closed = jest.fn()
  render(<Tips />, {wrapper: withStore(store)})
  act(() => void store.dispatch(setTipWithCallback(tip, closed)))
  return {store, closed, tip: () => store.getState().tips.tip}
}

test.each([
  ['its cross', 'FOR_YOU', () => screen.getAllByLabelText('Close')[1]!],
  ['a tap beside it', 'FEEDBACK', () => screen.getAllByLabelText('Close')[0]!],
  ['a tap on its text', 'WISHLIST', () => screen.getByText('Save what you like')],
])('%s closes a tip and tells who opened it', (_, name, target) => {
  const {closed, tip} = open({name, title: 'Save what you like'})
  fireEvent.press(target())
  expect(tip()).toBeNull()
  expect(closed).toHaveBeenCalledTimes(1)
})

test('the tour leads to the tip about the Add button, if the server has it', async () => {
  const {closed} = open({name: 'FOR_YOU'})
  const next = () => act(async () => fireEvent.press(screen.getByText('Next')))
  const fetch = jest.spyOn(globalThis, 'fetch')
  await next()
  await next()
  expect(fetch).not.toHaveBeenCalled()

  fetch.mockImplementation(async () => new Response('{}'))
  await next()
  expect(screen.getByText(/^React to an item/)).toBeOnTheScreen()
  fetch.mockImplementation(async () => new Response('{"name":"FOR_YOU_ADD_NEW"}'))
  await next()
  expect(await screen.findByText('Add Button')).toBeOnTheScreen()
  expect(closed).not.toHaveBeenCalled()
})

test('the way to the feedback form closes the tip first', () => {
  const {closed} = open({name: 'FEEDBACK'})
  mockNavigate.mockImplementation(() => expect(closed).toHaveBeenCalled())
  fireEvent.press(screen.getByText('Give Feedback'))
  expect(mockNavigate).toHaveBeenCalledWith('FeedbackScreen')
})

test('a store review is asked for once and stays the current tip', () => {
  const {store, tip} = open({name: 'STORE_REVIEW'})
  expect(requestReview).toHaveBeenCalledTimes(1)
  expect(screen.toJSON()).toBeNull()
  expect(tip()?.name).toBe('STORE_REVIEW')
  act(() => void store.dispatch(setTip({name: 'WISHLIST', title: 'Next one'})))
  expect(screen.getByText('Next one')).toBeOnTheScreen()
})
