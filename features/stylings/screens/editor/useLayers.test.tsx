import {act, renderHook} from '@testing-library/react-native'

import {useLayers} from './useLayers'

const picture = (id: number) => ({id, path: '', type: 'IMAGE' as const, image: id})
const placed = {position: 'absolute' as const, top: 9, left: 9, transform: [{scale: 1}, {rotate: '0deg'}] as never}

test('undo takes back what was done, never what was added, and is a change itself', async () => {
  const opening: never[] = []
  const {result} = await renderHook(() => useLayers(opening))
  expect(result.current).toMatchObject({isUnchanged: true, canUndo: false})

  await act(() => result.current.add([picture(1)]))
  await act(() => result.current.place(0, placed))
  // It arrives when the first one has moved.
  await act(() => result.current.add([picture(2)]))
  await act(() => result.current.select(0))
  await act(() => result.current.remove())
  expect(result.current.layers).toMatchObject([
    {id: 1, removed: true},
    {id: 2, zIndex: 1},
  ])

  await act(() => result.current.undo())
  expect(result.current.layers).toMatchObject([{zIndex: 1, styles: {top: 9}}, {zIndex: 2}])
  await act(() => result.current.undo())
  await act(() => result.current.undo())
  expect(result.current.layers).toMatchObject([{zIndex: 1, styles: {top: 0}}, {zIndex: 2}])
})

test('an outfit that was changed and changed back is no longer the one that was opened', async () => {
  const opening = [{...picture(1), styles: placed, zIndex: 1, removed: false}]
  const {result} = await renderHook(() => useLayers(opening))
  await act(() => result.current.place(0, {...placed, top: 0}))
  await act(() => result.current.undo())
  expect(result.current.layers).toEqual(opening)
  expect(result.current.isUnchanged).toBe(false)
})
