import {renderHook} from '@testing-library/react-native'

import {wholeList, type ShownList} from './shownList'
import {useOnly} from './useOnly'

const isEven = (id: number) => id % 2 === 0

test('pages that bring none of the wanted rows are followed by the next one', () => {
  const loadMore = jest.fn()
  const {result, rerender} = renderHook(
    (list: Partial<ShownList<number>>) => useOnly({...wholeList([]), loadMore, ...list}, isEven),
    {initialProps: {isLoading: true}},
  )
  const steps: [Partial<ShownList<number>>, number, boolean][] = [
    [{items: [1, 3]}, 1, false],
    [{items: [1, 3], isLoadingMore: true}, 1, true],
    [{items: [1, 3, 4]}, 1, false],
    [{items: [1, 3, 4], isLoadingMore: true}, 1, false],
    [{items: [1, 3, 4, 5]}, 2, false],
    [{items: [1, 3, 4, 5], isRefreshing: true}, 2, false],
    [{items: [1, 3]}, 3, false],
    [{items: [1, 3], isRefreshing: true}, 3, true],
    [{items: [1, 3]}, 4, false],
  ]
  for (const [list, asked, isLoading] of steps) {
    rerender(list)
    expect(loadMore).toHaveBeenCalledTimes(asked)
    expect(result.current).toMatchObject({items: list.items!.filter(isEven), isLoading})
  }
})
