type Items<T> = {items: T[]}

/** The answer is the list, and replaces the one before. */
export const itemsStored = <T>(state: Items<T>, {payload}: {payload: T[]}) => {
  state.items = payload
}
export const itemsCleared = (state: Items<unknown>) => {
  state.items = []
}

type Discovered<T> = {items: T[] | null; isLoading: boolean}

/** An answer without a list leaves none. */
export const discovered = <T>(state: Discovered<T>, {payload}: {payload: {items?: T[]}}) => {
  state.items = payload.items ?? null
  state.isLoading = false
}
export const discoveredCleared = (state: Discovered<unknown>) => {
  state.items = []
  state.isLoading = false
}
