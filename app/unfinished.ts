import type {AppDispatch, RootState} from '@/store'
import {getOwnWardrobe} from '@/store/wardrobeOnMe'

/** Items can be finished while nobody hears of it. Where some still wait, the wardrobe is asked for again. */
export const askForUnfinished = ({getState, dispatch}: {getState: () => RootState; dispatch: AppDispatch}) => {
  const {items} = getState().wardrobeOnMe
  if (Array.isArray(items) && items.some(({processing}) => processing)) dispatch(getOwnWardrobe())
}
