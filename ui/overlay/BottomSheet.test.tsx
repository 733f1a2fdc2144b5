import {act, renderAsync, screen, waitFor} from '@testing-library/react-native'
import {useEffect, useState} from 'react'
import {BackHandler, Text} from 'react-native'

import {withStore} from '@/testing/withStore'
import {BottomSheet} from './BottomSheet'

const onClose = jest.fn()
const host: {show?: (item?: string) => void} = {}

/** As hosts do it: the sheet shows a record, and its close clears the record. */
function Host() {
  const [item, choose] = useState<string | undefined>('Shirt')
  useEffect(() => void (host.show = choose), [])
  const close = () => {
    onClose()
    choose(undefined)
  }
  return (
    <BottomSheet isOpen={!!item} onClose={close} height={300}>
      <Text>{item ?? 'Nothing'}</Text>
    </BottomSheet>
  )
}

// Nothing measures itself in a test, and a sheet without a size doesn't move.
const layOut = () => {
  const event = {persist: () => {}, nativeEvent: {layout: {x: 0, y: 0, width: 390, height: 844}}}
  const views = screen.UNSAFE_root.findAll(({type, props}) => typeof type === 'string' && !!props.onLayout)
  return act(async () => views.forEach(view => view.props.onLayout(event)))
}

let pressBack = () => {}
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, press) => {
  pressBack = press as () => void
  return {remove: () => {}}
})
beforeEach(() => onClose.mockClear())

test.each([
  ['the host', () => host.show?.()],
  ['the back button', () => pressBack()],
])('a sheet closed by %s keeps its content on the way, tells so once, and opens again', async (_, close) => {
  await renderAsync(<Host />, {wrapper: withStore()})
  await layOut()
  for (const closes of [1, 2]) {
    await act(async () => close())
    expect(screen.getByText('Shirt')).toBeOnTheScreen()
    await waitFor(() => expect(screen.queryByText('Shirt')).toBeNull(), {timeout: 4000})
    expect(onClose).toHaveBeenCalledTimes(closes)

    await act(async () => host.show?.('Shirt'))
    await layOut()
    expect(screen.getByText('Shirt')).toBeOnTheScreen()
  }
})
