import {useState} from 'react'

import type {ShownList} from './shownList'

/** Keeps the rows on show until those of another question have come. */
export const useKeptRows = <T>(list: ShownList<T>): ShownList<T> => {
  const {items, isLoading} = list
  const [kept, setKept] = useState(items)
  if (!isLoading && kept !== items) setKept(items)
  return isLoading && kept.length ? {...list, items: kept, isLoading: false, isRefreshing: true} : list
}
