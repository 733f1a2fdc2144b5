import type {SignedIn, User} from '@/api/records/auth'
import type {AppDispatch, RootState} from '@/store'
import {authSuccess} from '@/store/auth'
import {setRefreshRecommendationSessionId} from '@/store/recommendations'
import {getAuth, getInit} from '@/store/selectors'

type Store = {getState: () => RootState; dispatch: AppDispatch}

export const storeSignIn = ({getState, dispatch}: Store, {user_data, access_data}: SignedIn) =>
  // A sign-in that was made in another mode ends when the app starts.
  dispatch(authSuccess({...user_data, lastLoginType: getInit(getState()).type}, access_data))

/** Changes what the app keeps of the member, such as the name by which it asks for their profile. */
export const changeUser = ({getState, dispatch}: Store, change: Partial<User>) => {
  const {user, accessData} = getAuth(getState())
  if (accessData) dispatch(authSuccess({...user, ...change}, accessData))
}

/** The feed "For You" begins anew for whoever has signed in. */
export const renewRecommendations = ({getState, dispatch}: Store) =>
  dispatch(setRefreshRecommendationSessionId(true, getState().recommendations.sessionID))

/** The app belongs to another member, or another profile, from now on. */
export const adoptSignIn = (store: Store, answer: SignedIn) => {
  storeSignIn(store, answer)
  renewRecommendations(store)
}
