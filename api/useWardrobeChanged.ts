import {useAppStore, type AppDispatch, type RootState} from '@/store'
import {getOwnStylings} from '@/store/stylings'
import {getOwnWardrobe} from '@/store/wardrobeOnMe'

type Store = {getState: () => RootState; dispatch: AppDispatch}

/** Asks again for the own items that are on show. They stay there until then. */
export const askForWardrobe = ({getState, dispatch}: Store) => {
  const {isListing} = getState().wardrobeOnMe.settings
  dispatch(getOwnWardrobe(1, isListing ? {shop_statuses: true} : undefined))
}

/**
 * To call after a change of the own items: all that shows them, the outfits too, asks for them again. Grids with a filter
 * of their own ask by themselves when they come to the front.
 */
export const useWardrobeChanged = () => {
  const store = useAppStore()
  return () => {
    askForWardrobe(store)
    const {stylings, auth} = store.getState()
    if (stylings.info.current_page) store.dispatch(getOwnStylings(auth.user?.username))
  }
}
