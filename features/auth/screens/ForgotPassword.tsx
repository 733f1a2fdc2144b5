import {useState} from 'react'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {useForm} from '@/ui/forms/useForm'
import {completePasswordSignIn} from './logic/completePasswordSignIn'
import {passwordFailure} from './logic/passwordFailure'
import {describeApp, SendResetPassword} from './logic/signInClient'
import {useSignInTools} from './logic/useSignInTools'
import {AccountLink} from './parts/AccountLink'
import {AuthButton} from './parts/AuthButton'
import {AuthField} from './parts/AuthField'
import {AuthPage} from './parts/AuthPage'
import {SocialRow} from './parts/SocialRow'

const place = 'Forgot Password'
const empty = {value: '', isValid: true}

/** Sends a code, and signs in with it and a new password. */
export function ForgotPassword() {
  const tools = useSignInTools()
  const {send, once, isBusy} = useServer()
  const [isCodeSent, setCodeSent] = useState(false)
  const [{inputs}, input] = useForm({email: empty, auth_code: empty, password: empty, confirm_password: empty})
  const value = inputs.email.value

  const sendCodeEmail = async () => {
    const answer = await send('POST', api.userForgotCode, {body: {value}})
    if (!answer.ok) return
    setCodeSent(true)
    tools.store.dispatch(openAlertMobile('success', answer.data.message))
  }
  const sendSignInEmail = async () => {
    const answer = await SendResetPassword({
      value,
      auth_code: inputs.auth_code.value,
      new_password: inputs.password.value,
      new_password_confirmation: inputs.confirm_password.value,
      ...(await describeApp(tools.store)),
    })
    if (answer.ok) completePasswordSignIn(tools, place, answer.data)
    else passwordFailure(tools, place, answer, {registerEmail: value, verifyAgain: true})
  }
  const goOn = () => once(isCodeSent ? sendSignInEmail : sendCodeEmail)

  return (
    <AuthPage title="Forgot Your Password?">
      <AuthField
        placeholder="Email or Username"
        errorCode="value"
        inputMode="email"
        autoComplete="username"
        value={value}
        onChangeText={text => input('email', text, true)}
        returnKeyType="go"
        onSubmitEditing={goOn}
      />
      {isCodeSent && (
        <>
          <AuthField
            placeholder="Auth Code"
            errorCode="auth_code"
            isNumeric
            autoComplete="one-time-code"
            value={inputs.auth_code.value}
            onChangeText={text => input('auth_code', text, true)}
          />
          <AuthField
            placeholder="Password"
            errorCode="new_password"
            type="password"
            autoComplete="new-password"
            value={inputs.password.value}
            onChangeText={text => input('password', text, true)}
          />
          <AuthField
            placeholder="Confirm Password"
            errorCode="new_password_confirmation"
            type="password"
            autoComplete="new-password"
            value={inputs.confirm_password.value}
            onChangeText={text => input('confirm_password', text, true)}
            returnKeyType="go"
            onSubmitEditing={goOn}
          />
        </>
      )}
      <AuthButton title="Continue" isRunning={isBusy} onPress={goOn} />
      <AccountLink to="RegisterScreen" place={place} question="Don’t Have an Account?" action="Sign Up" />
      <SocialRow place={place} />
    </AuthPage>
  )
}
