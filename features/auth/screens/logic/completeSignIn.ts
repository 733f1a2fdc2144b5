import type {SignedIn} from '@/api/records/auth'
import {authSuccess} from '@/store/auth'
import {setRefreshRecommendationSessionId} from '@/store/recommendations'
import {getInit} from '@/store/selectors'
import type {SignInTools} from './useSignInTools'

type Store = SignInTools['store']

type LeaveFor = SignInTools['leaveFor']

/** Leaves for the screen where the member starts. */
export const leaveSignIn = (leaveFor: LeaveFor, hasChosenBrands?: boolean, isProfileComplete = true) => {
  if (!hasChosenBrands) return leaveFor('ProfilesNewScreen', {isEdit: true, isFullScreen: true})
  if (!isProfileComplete) return leaveFor('CompleteProfileScreen')
  leaveFor('MainScreen', {forceNewStoreFill: true})
}

export const storeSignIn = ({getState, dispatch}: Store, {user_data, access_data}: SignedIn) =>
  // A sign-in that was made in another mode ends when the app starts.
  dispatch(authSuccess({...user_data, lastLoginType: getInit(getState()).type}, access_data))

/** The feed "For You" begins anew for whoever has signed in. */
export const renewRecommendations = ({getState, dispatch}: Store) =>
  dispatch(setRefreshRecommendationSessionId(true, getState().recommendations.sessionID))

/** Signs in with the server's answer and leaves for the first screen. A link that waits opens above it by itself. */
export const completeSignIn = ({store, leaveFor}: SignInTools, answer: SignedIn) => {
  storeSignIn(store, answer)
  renewRecommendations(store)
  leaveSignIn(leaveFor, answer.user_data.has_preferences_brands)
}
