import {renderHook} from '@testing-library/react-native'

import {useRefreshOn} from './useRefreshOn'

test.each([
  ['loads once, however often the user has returned before', [3, 3], 0],
  ['loads again at each return', [3, 4, 5], 2],
  ['makes up for a return when it is on show again', [0, undefined, 1], 1],
  ['stays as it is when nothing has happened meanwhile', [0, undefined, 0], 0],
])('a list %s', (_, [first, ...others], times) => {
  const refresh = jest.fn()
  const {rerender} = renderHook((occasion?: number) => useRefreshOn({refresh}, occasion), {initialProps: first})
  others.forEach(rerender)
  expect(refresh).toHaveBeenCalledTimes(times)
})
