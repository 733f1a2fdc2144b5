import {act, renderAsync, screen} from '@testing-library/react-native'
import {useEffect, useState} from 'react'
import {BackHandler, Text} from 'react-native'
import {GestureDetector, State, type PanGesture} from 'react-native-gesture-handler'
import {fireGestureHandler} from 'react-native-gesture-handler/jest-utils'

import type {ReactTestInstance} from 'react-test-renderer'

import {followBack} from '@/platform/back'
import {withStore} from '@/testing/withStore'
import {BottomSheet, type BottomSheetProps} from './BottomSheet'

const onClose = jest.fn()
const host: {show?: (item?: string) => void} = {}

/** Keeps what it began with, as forms do. */
function Form({item}: {item?: string}) {
  const [begun] = useState(item)
  return <Text>{`Begun with ${begun}`}</Text>
}

/** As hosts do it: the sheet shows a record, and its close clears the record. */
function Host(look: Partial<BottomSheetProps>) {
  const [item, choose] = useState<string | undefined>('Shirt')
  useEffect(() => void (host.show = choose), [])
  const close = () => {
    onClose()
    choose(undefined)
  }
  return (
    <BottomSheet label="Item" isOpen={!!item} onClose={close} height={300} {...look}>
      <Text>{item ?? 'Nothing'}</Text>
      <Form item={item} />
    </BottomSheet>
  )
}

const after = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

// Nothing measures itself in a test, and a sheet without a size doesn't move.
const rise = async (time: number) => {
  const event = {persist: () => {}, nativeEvent: {layout: {x: 0, y: 0, width: 390, height: 844}}}
  const views = screen.UNSAFE_root.findAll(({type, props}) => typeof type === 'string' && !!props.onLayout)
  await act(async () => views.forEach(view => view.props.onLayout(event)))
  await after(time)
}

let pressBack = () => {}
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, press) => {
  pressBack = press as () => void
  return {remove: () => {}}
})
followBack({getRootState: () => undefined} as never)
beforeEach(() => onClose.mockClear())
afterEach(() => void jest.useRealTimers())

test.each([
  ['by the host', 1000, () => host.show?.()],
  ['by the back button', 1000, () => pressBack()],
  ['while it still rises', 50, () => host.show?.()],
])('a sheet closed %s keeps its content on the way, tells so once, and opens again', async (_, time, close) => {
  await renderAsync(<Host />, {wrapper: withStore()})
  jest.useFakeTimers()
  await rise(time)
  for (const closes of [1, 2]) {
    await act(async () => close())
    expect(screen.getByText('Shirt')).toBeOnTheScreen()
    await after(1000)
    expect(screen.queryByText('Shirt')).toBeNull()
    expect(onClose).toHaveBeenCalledTimes(closes)

    await act(async () => host.show?.('Shirt'))
    await rise(time)
    expect(screen.getByText('Shirt')).toBeOnTheScreen()
  }
})

test.each([
  ['before it has begun to fall', 0],
  ['on its way down', 100],
])('a sheet that opens again %s shows the next thing, and closes later', async (_, time) => {
  await renderAsync(<Host />, {wrapper: withStore()})
  jest.useFakeTimers()
  await rise(1000)
  await act(async () => host.show?.())
  await after(time)
  await act(async () => host.show?.('Coat'))
  await rise(1000)
  expect(screen.getByText('Begun with Coat')).toBeOnTheScreen()
  await act(async () => host.show?.())
  await after(1000)
  expect(screen.queryByText('Coat')).toBeNull()
})

test('Back closes a locked sheet, too', async () => {
  await renderAsync(<Host locked />, {wrapper: withStore()})
  jest.useFakeTimers()
  await rise(1000)
  await act(async () => pressBack())
  await after(1000)
  expect(onClose).toHaveBeenCalledTimes(1)
})

test.each([
  ['all of it', 'all', 1],
  ['its handle alone', 'handle', 0],
] as const)('a sheet is dragged away by %s', async (_, dragBy, closes) => {
  await renderAsync(<Host dragBy={dragBy} />, {wrapper: withStore()})
  jest.useFakeTimers()
  await rise(1000)
  const holdsContent = (node: ReactTestInstance) => node.findAllByType(Text).length > 0
  const gestures = screen.UNSAFE_root.findAllByType(GestureDetector).filter(holdsContent)
  const [from, to] = [0, 250].map(translationY => ({translationY, absoluteY: 600 + translationY, velocityY: 500}))
  for (const {props} of gestures)
    await act(async () =>
      fireGestureHandler<PanGesture>(props.gesture, [
        {state: State.BEGAN, ...from},
        {state: State.ACTIVE, ...from},
        to!,
        {state: State.END, ...to},
      ]),
    )
  await after(1000)
  expect(onClose).toHaveBeenCalledTimes(closes)
})
