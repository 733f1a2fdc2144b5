import {act, renderHookAsync} from '@testing-library/react-native'

import {useCapture} from './useCapture'

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => jest.useRealTimers())

/** A camera that says what it is told to do, and when. */
const fakeCamera = (begin: number, told: string[]) => {
  let finish: ((path: string) => void) | undefined
  const tell = (what: string) => told.push(`${what} ${Date.now() - begin}`)
  return {
    takePhoto: async () => {
      tell('photo')
      return 'photo.jpg'
    },
    record: () => {
      tell('record')
      return new Promise<string>(resolve => (finish = resolve))
    },
    stop: async () => {
      if (!finish) throw new Error('Nothing is being recorded.')
      tell('stop')
      finish('clip.mov')
      finish = undefined
    },
    focus: async () => {},
  }
}

test.each([
  ['a short press takes a photo', 150, ['photo 150'], ['photo.jpg', 'photo'], []],
  ['a hold records until it ends', 3300, ['record 200', 'stop 3300'], ['clip.mov', 'video'], [0, 1, 2, 3, 0]],
  [
    'a clip ends after ten seconds, however long the hold',
    15_000,
    ['record 200', 'stop 10200'],
    ['clip.mov', 'video'],
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 0],
  ],
])('%s', async (_, time, steps, captured, seconds) => {
  const told: string[] = []
  const heard: number[] = []
  const onMediaCaptured = jest.fn()
  const camera = fakeCamera(Date.now(), told)
  const {result} = await renderHookAsync(() =>
    useCapture({
      camera: () => camera,
      flash: 'off',
      enabled: true,
      onMediaCaptured,
      setRecordTime: second => heard.push(second),
    }),
  )
  result.current.press()
  await act(() => jest.advanceTimersByTimeAsync(time))
  result.current.release()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(told).toEqual(steps)
  expect(onMediaCaptured.mock.calls).toEqual([captured])
  expect(heard).toEqual(seconds)
})

test('a camera that stops ends the clip, once', async () => {
  const told: string[] = []
  const onMediaCaptured = jest.fn()
  const camera = fakeCamera(Date.now(), told)
  const {result, rerenderAsync} = await renderHookAsync(
    (enabled: boolean) =>
      useCapture({camera: () => camera, flash: 'off', enabled, onMediaCaptured, setRecordTime: () => {}}),
    {initialProps: true},
  )
  result.current.press()
  await act(() => jest.advanceTimersByTimeAsync(1500))
  await rerenderAsync(false)
  await act(() => jest.advanceTimersByTimeAsync(500))
  result.current.release()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(told).toEqual(['record 200', 'stop 1500'])
  expect(onMediaCaptured.mock.calls).toEqual([['clip.mov', 'video']])
})
