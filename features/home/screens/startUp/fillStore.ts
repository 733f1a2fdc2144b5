import {appPlatform, appVersion} from '@/platform/device'
import {getAddNewProductSecondLifeIcons} from '@/store/addNewProductSecondLifeIcons'
import {logout} from '@/store/auth'
import {getAvailableSocialLoginTypes} from '@/store/availableSocialLoginTypes'
import {getCartQuantity} from '@/store/cartQuantity'
import {getJsScripts} from '@/store/jsScripts'
import {getProfileInfo} from '@/store/profileInfo'
import {getProfiles} from '@/store/profiles'
import {getGuideScreen} from '@/store/recommendations'
import {getShareUsers} from '@/store/shareUsers'
import {getOwnWardrobe} from '@/store/wardrobeOnMe'
import {handleCheckInitAppDataVersions, type Store} from './dictionaries'

type Options = {
  /** Loads also what the store already holds. */
  isForced?: boolean
  /** The member has not chosen any brand yet. */
  fillProfile: () => void
}

/** Loads what the screens of a signed-in member share. Nothing waits for the answers. */
export const fillStore = (store: Store, {isForced, fillProfile}: Options) => {
  const {getState, dispatch} = store
  const state = getState()
  const {profile} = state.profileInfo
  // The device may have kept somebody else's.
  const isDue = isForced || profile?.username !== state.auth.user?.username
  const signOut = () => void dispatch(logout())

  // The start of the app has asked for them, too, since guests sign in with them.
  if (!state.availableSocialLoginTypes.items.length) dispatch(getAvailableSocialLoginTypes(appPlatform, appVersion))
  dispatch(getAddNewProductSecondLifeIcons(appPlatform, appVersion))
  if (isDue || !profile?.id) dispatch(getProfileInfo(appPlatform, appVersion, fillProfile, signOut))
  if (isDue || !state.profiles.data?.length) dispatch(getProfiles())
  if (isDue || !state.cartQuantity.qty) dispatch(getCartQuantity())
  if (isDue || !state.wardrobeOnMe.info.current_page) dispatch(getOwnWardrobe())
  if (isDue || !state.recommendations.guideList.length) dispatch(getGuideScreen(state.recommendations.sessionID))
  handleCheckInitAppDataVersions(store, isForced)
  dispatch(getJsScripts(appPlatform, appVersion))
  dispatch(getShareUsers())
}
