import {act, renderHook} from '@testing-library/react-native'

import {useSearched} from './useSearched'

test('a search waits for three characters and a pause, and a short rest of it changes nothing', () => {
  jest.useFakeTimers()
  const {result, rerender} = renderHook(({text}: {text: string}) => useSearched(text), {initialProps: {text: ''}})
  const after = (text: string, time: number) => {
    rerender({text})
    act(() => jest.advanceTimersByTime(time))
    return [result.current.phrase, result.current.isCurrent]
  }
  expect(after('ha', 2000)).toEqual(['', false])
  expect(after('har', 300)).toEqual(['', false])
  expect(after('harb', 300)).toEqual(['', false])
  expect(after('harb', 100)).toEqual(['harb', true])
  expect(after('ha', 2000)).toEqual(['harb', false])
  expect(after('', 600)).toEqual(['harb', false])
  expect(after('', 100)).toEqual(['', true])
  jest.useRealTimers()
})
