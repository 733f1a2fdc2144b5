import {deviceHeaders} from '@/api/headers'
import type {useHttpClient} from '@/api/useHttpClient'
import {logTo} from '@/lib/useLog'
import {clearFormErrors} from '@/store/formErrors'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {getAuth, getDev, getSessionId} from '@/store/selectors'
import {analyticsName} from './analyticsName'
import {completeSignIn} from './completeSignIn'
import {describeApp} from './signInClient'
import type {Place, SignInTools} from './useSignInTools'

type Tools = SignInTools & ReturnType<typeof useHttpClient>

export const codeSent = openAlertMobile(
  'success',
  'Please provide the code that has been sent to the associated email address.',
)

const logSignUp = (tools: Tools, place: Place, succeeded: boolean, about?: object) =>
  logTo(tools.store, 'sign_up', {
    place,
    sign_up_success: succeeded,
    register_source: 'E-mail address',
    sign_up_method: 'E-mail address',
    ...about,
  })

/** A refusal that the request leaves to its screen. */
const signUpFailed = (tools: Tools, place: Place, error: unknown) => {
  tools.store.dispatch(openAlertMobile('error', (error as Error).message || 'Something went wrong!'))
  logSignUp(tools, place, false)
}

/** Creates an account, which its owner then confirms with a code. */
export const signUp = async (
  tools: Tools,
  {username, email, password, date_of_birth}: Record<'username' | 'email' | 'password' | 'date_of_birth', string>,
) => {
  const {store, navigate, sendRequest, apiRoutes} = tools
  store.dispatch(clearFormErrors())
  const {session, telescope, mobile_tracking_status} = await describeApp(store)
  const {clientId} = getAuth(store.getState())
  const name = {firstname: '', lastname: ''}
  const app = {clientId, date_of_birth, session, telescope, mobile_tracking_status}
  const query = {...name, username, email, password, ...app}
  try {
    const answer = await sendRequest(apiRoutes.signupEmail, 'POST', null, query, deviceHeaders('8.3'), false, false)
    if (answer?.status !== 'success') return
    logSignUp(tools, 'Sign Up', true, {user_id: answer.data.user_data.id, name: analyticsName(email)})
    store.dispatch(codeSent)
    navigate('VerifyEmailScreen', {registerEmail: email})
  } catch (error) {
    signUpFailed(tools, 'Sign Up', error)
  }
}

/** Signs in who has the code; without a code the server decides whether the account may go on. */
export const confirmEmail = async (tools: Tools, email: string, auth_code?: string) => {
  const {store, sendRequest, apiRoutes} = tools
  const place = 'Verify Email Address'
  store.dispatch(clearFormErrors())
  const state = store.getState()
  const url = auth_code === undefined ? apiRoutes.verifyEmailSkip : apiRoutes.verifyEmail
  const query = {email, auth_code, session: getSessionId(state), telescope: !!getDev(state)}
  try {
    const answer = await sendRequest(url, 'POST', null, query, deviceHeaders('6.6'), false, false)
    if (!answer?.user_data) return
    const {user_data} = answer
    logSignUp(tools, place, true, {user_id: user_data.id, name: analyticsName(user_data.email)})
    completeSignIn(tools, answer)
  } catch (error) {
    signUpFailed(tools, place, error)
  }
}
