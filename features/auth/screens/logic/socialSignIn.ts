import {deviceHeaders} from '@/api/headers'
import type {useHttpClient} from '@/api/useHttpClient'
import {logTo} from '@/lib/useLog'
import type {SocialProvider} from '@/platform/socialSignIn'
import {askToTrack} from '@/platform/tracking'
import {setLoader} from '@/store/loader'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {getAuth} from '@/store/selectors'
import {analyticsName} from './analyticsName'
import {leaveSignIn, renewRecommendations, storeSignIn} from './completeSignIn'
import type {Place, SignInTools} from './useSignInTools'

export type SocialLoginPayload = {accessToken: string; device: 'mobile_app'}

export const temporaryError = openAlertMobile('error', 'Temporary error. Please try again later.')

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** Exchanges a provider's token for a sign-in, and leaves for the first screen. */
export const socialSignIn = async (
  {store, navigate, leaveFor, sendRequest, apiRoutes}: SignInTools & ReturnType<typeof useHttpClient>,
  place: Place,
  source: SocialProvider,
  payload: SocialLoginPayload,
) => {
  const {dispatch} = store
  const isVerifying = place === 'Verify Email Address'
  const {clientId} = getAuth(store.getState())
  const post = [null, deviceHeaders()] as const
  dispatch(setLoader(true, true))
  try {
    const tracking = !isVerifying && {mobile_tracking_status: (await askToTrack()) ? 1 : 0}
    const first = await sendRequest(
      apiRoutes.socialitesCallbackMobile(source),
      'POST',
      {...payload, clientId, ...tracking},
      ...post,
    )
    if (!first?.access_data) {
      dispatch(setLoader(false))
      return navigate('VerifyContactScreen')
    }
    const answer = await sendRequest(apiRoutes.socialitesCallback, 'POST', {...first, clientId}, ...post)
    if (!answer?.access_data) {
      dispatch(setLoader(false))
      // A refusal has been shown already.
      if (answer) dispatch(temporaryError)
      return
    }

    const {id, email, has_preferences_brands} = answer.user_data
    const name = analyticsName(email)
    storeSignIn(store, answer)
    if (first.new_social_user && (isVerifying || place === 'Sign Up'))
      logTo(store, 'sign_up', {
        place,
        sign_up_success: true,
        register_source: source,
        sign_up_method: source,
        user_id: id,
        name,
      })
    else
      logTo(store, 'login', {
        place,
        login_success: true,
        login_source: source,
        login_method: source,
        ...(!isVerifying && {name}),
      })
    await wait(250)
    renewRecommendations(store)
    leaveSignIn(leaveFor, has_preferences_brands, !!first.profile_complete)
    await wait(250)
    dispatch(setLoader(false))
  } catch {
    dispatch(setLoader(false))
    logTo(store, 'login', {place, login_success: false, login_source: source, login_method: source})
    dispatch(temporaryError)
  }
}
