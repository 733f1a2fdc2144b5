import {renderHook} from '@testing-library/react-native'

import {useSearchPause} from './useSearchPause'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test.each([
  ['is searched for once it has rested', 'Ama', ['coat']],
  ['is called off when something else was opened meanwhile', 'Northline', []],
])('what is typed %s', (_, next, expected) => {
  const searched: string[] = []
  const view = renderHook(({brand}: {brand: string}) => useSearchPause(text => void searched.push(text), brand), {
    initialProps: {brand: 'Ama'},
  })
  view.result.current('coa')
  view.result.current('coat')
  view.rerender({brand: next})
  jest.runAllTimers()
  expect(searched).toEqual(expected)
})
