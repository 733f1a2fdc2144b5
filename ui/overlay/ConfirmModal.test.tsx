import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {withStore} from '@/testing/withStore'
import {ConfirmModal} from './ConfirmModal'

const show = (props: Partial<Parameters<typeof ConfirmModal>[0]>) =>
  render(<ConfirmModal mainText="Delete this item?" {...props} />, {wrapper: withStore()})

test('the action runs once, and the dialog stays until it has finished', async () => {
  const order: string[] = []
  let finish = () => {}
  const onSubmit = jest.fn(() => new Promise<void>(resolve => (finish = resolve)).then(() => void order.push('done')))
  const onCancel = jest.fn(() => void order.push('closed'))
  show({onSubmit, onCancel, submitBtnText: 'Delete'})

  fireEvent.press(screen.getByText('Delete'))
  fireEvent.press(screen.getByRole('button', {busy: true}))
  fireEvent.press(screen.getByText('Cancel'))
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(onCancel).not.toHaveBeenCalled()

  await act(async () => finish())
  expect(order).toEqual(['done', 'closed'])
})

test('after a failure the question stands again', async () => {
  const onSubmit = jest.fn().mockRejectedValueOnce(new Error('No connection')).mockResolvedValue(undefined)
  const onCancel = jest.fn()
  show({onSubmit, onCancel})

  await act(async () => fireEvent.press(screen.getByText('Continue')))
  expect(onCancel).not.toHaveBeenCalled()
  await act(async () => fireEvent.press(screen.getByText('Continue')))
  expect(onCancel).toHaveBeenCalledTimes(1)
})

test('a notice has one button', () => {
  const onAccept = jest.fn()
  show({onAccept})
  expect(screen.queryByText('Cancel')).toBeNull()
  fireEvent.press(screen.getByText('OK'))
  expect(onAccept).toHaveBeenCalledTimes(1)
})
