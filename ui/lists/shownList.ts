/** A list of records as a screen shows it, wherever they come from. `PagedList` draws it. */
export type ShownList<T> = {
  items: readonly T[]
  /** There is nothing to show yet. */
  isLoading: boolean
  isLoadingMore: boolean
  isRefreshing: boolean
  /** The last page asked for didn't come. Nothing more is asked until the user wants it. */
  hasFailed: boolean
  /** Asks for the next page, if there is one. */
  loadMore: () => void
  /** Asks for all rows on show again, since some may have changed. The old ones, and the reader's place, stay meanwhile. */
  refresh: () => void
  /** Asks for the first page alone, as a pull does. A list of one page needs only `refresh`. */
  startOver?: () => void
  /** Asks once more for what failed. */
  retry: () => void
}

const nothing = () => {}

/** Records that the app holds already, for a component that draws lists from the server. */
export const wholeList = <T>(items: readonly T[]): ShownList<T> => ({
  items,
  isLoading: false,
  isLoadingMore: false,
  isRefreshing: false,
  hasFailed: false,
  loadMore: nothing,
  refresh: nothing,
  retry: nothing,
})

type Asked = {page: number; isRunning: boolean; hasFailed: boolean}

/** The states of a list, from the page that it asked for last. */
export const progress = (rows: number, {page, isRunning, hasFailed}: Asked) => ({
  isLoading: isRunning && !rows,
  isLoadingMore: isRunning && !!rows && page > 1,
  isRefreshing: isRunning && !!rows && page === 1,
  hasFailed,
})
