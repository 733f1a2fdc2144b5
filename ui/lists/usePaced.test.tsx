import {act, renderHook} from '@testing-library/react-native'

import {wholeList} from './shownList'
import {usePaced} from './usePaced'

test('one page is asked for in two seconds, and who came to the end meanwhile is not forgotten', () => {
  jest.useFakeTimers()
  const loadMore = jest.fn()
  const {result} = renderHook(() => usePaced({...wholeList([]), loadMore}))
  const reachEnd = () => act(() => result.current.loadMore())
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

  reachEnd()
  wait(1000)
  reachEnd()
  reachEnd()
  wait(900)
  expect(loadMore).toHaveBeenCalledTimes(1)
  wait(100)
  expect(loadMore).toHaveBeenCalledTimes(2)
  wait(5000)
  expect(loadMore).toHaveBeenCalledTimes(2)
  reachEnd()
  expect(loadMore).toHaveBeenCalledTimes(3)
  jest.useRealTimers()
})
