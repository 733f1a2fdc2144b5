import {useAppStore} from '@/store'
import {getOwnStylings} from '@/store/stylings'
import {getOwnWardrobe} from '@/store/wardrobeOnMe'

/**
 * To call after a change of the own items: all that shows them, the outfits too, asks for them again. What is on show stays
 * until then. Grids with a filter of their own ask by themselves when they come to the front.
 */
export const useWardrobeChanged = () => {
  const {getState, dispatch} = useAppStore()
  return () => {
    const {wardrobeOnMe, stylings, auth} = getState()
    dispatch(getOwnWardrobe(1, wardrobeOnMe.settings.isListing ? {shop_statuses: true} : undefined))
    if (stylings.info.current_page) dispatch(getOwnStylings(auth.user?.username))
  }
}
