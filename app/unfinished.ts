import {askForWardrobe} from '@/api/useWardrobeChanged'
import {tellWrite} from '@/api/writes'
import type {AppDispatch, RootState} from '@/store'

/**
 * Items can be finished while nobody hears of it. Where some still wait, all lists that show them are asked for again, and
 * the answer is true.
 */
export const askForUnfinished = (store: {getState: () => RootState; dispatch: AppDispatch}) => {
  const {items} = store.getState().wardrobeOnMe
  if (!Array.isArray(items) || !items.some(({processing}) => processing)) return false
  askForWardrobe(store)
  tellWrite(true, '')
  return true
}
