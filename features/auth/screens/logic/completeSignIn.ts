import type {SignedIn} from '@/api/records/auth'
import {adoptSignIn} from '@/features/account/adoptSignIn'
import type {SignInTools} from './useSignInTools'

type LeaveFor = SignInTools['leaveFor']

/** Leaves for the screen where the member starts. */
export const leaveSignIn = (leaveFor: LeaveFor, hasChosenBrands?: boolean, isProfileComplete = true) => {
  if (!hasChosenBrands) return leaveFor('ProfilesNewScreen', {isEdit: true, isFullScreen: true})
  if (!isProfileComplete) return leaveFor('CompleteProfileScreen')
  leaveFor('MainScreen', {forceNewStoreFill: true})
}

/** Signs in with the server's answer and leaves for the first screen. A link that waits opens above it by itself. */
export const completeSignIn = ({store, leaveFor}: SignInTools, answer: SignedIn) => {
  adoptSignIn(store, answer)
  leaveSignIn(leaveFor, answer.user_data.has_preferences_brands)
}
