import {useIsFocused} from '@react-navigation/native'
import {useRef} from 'react'
import type {TextInput} from 'react-native'

import {useServer} from '@/api/useServer'
import {useTaps} from '@/api/useTaps'
import {useChanged} from '@/lib/useChanged'
import {useForm} from '@/ui/forms/useForm'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {completePasswordSignIn} from './logic/completePasswordSignIn'
import {passwordFailure} from './logic/passwordFailure'
import {describeApp, SendSignEmailPassword} from './logic/signInClient'
import {useSignInTools} from './logic/useSignInTools'
import {AccountLink} from './parts/AccountLink'
import {AuthButton} from './parts/AuthButton'
import {AuthField} from './parts/AuthField'
import {AuthLink} from './parts/AuthLink'
import {AuthPage} from './parts/AuthPage'
import {SocialRow} from './parts/SocialRow'

const place = 'Login'

/** The sign-in screen. */
export function LoginNew() {
  const translate = useTranslate()
  const tools = useSignInTools()
  const tap = useTaps(place)
  const [{inputs}, input] = useForm({email: {value: '', isValid: false}, password: {value: '', isValid: false}})
  const {once, isBusy} = useServer()
  const passwordField = useRef<TextInput>(null)

  const handleResetFormData = () => {
    input('email', '', true)
    input('password', '', true)
  }
  // Each return finds an empty form. At first it is empty by itself, and a password manager may have filled it already.
  useChanged(useIsFocused(), wasInFront => {
    if (!wasInFront) handleResetFormData()
  })

  const sendSignInEmail = () => {
    const login = inputs.email.value
    const password = inputs.password.value
    const logIn = async () => {
      const app = await describeApp(tools.store)
      const answer = await SendSignEmailPassword({login, password, ...app})
      if (answer.ok) completePasswordSignIn(tools, place, answer.data)
      else passwordFailure(tools, place, answer, {registerEmail: login})
    }
    // Whoever types another account meanwhile wants that one.
    once(logIn, JSON.stringify([login, password]))
  }

  const handleForgotPasswordRedirect = () => {
    tap('Forgot Password Btn', {tap_element_id: 'forgot_password_btn'})
    tools.navigate('ForgotPasswordScreen')
  }

  return (
    <AuthPage title="Log In">
      <AuthField
        placeholder="Email"
        errorCode="login"
        inputMode="email"
        autoComplete="username"
        value={inputs.email.value}
        onChangeText={text => input('email', text, true)}
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <AuthField
        inputRef={passwordField}
        placeholder="Password"
        errorCode="password"
        type="password"
        autoComplete="current-password"
        value={inputs.password.value}
        onChangeText={text => input('password', text, true)}
        returnKeyType="go"
        onSubmitEditing={sendSignInEmail}
      />
      <AuthButton title="Log In" isRunning={isBusy} onPress={sendSignInEmail} />
      <AuthLink action={translate('Forgot Your Password?')} onPress={handleForgotPasswordRedirect} />
      <SocialRow place={place} />
      <AccountLink
        to="RegisterScreen"
        place={place}
        question={translate('Don’t Have an Account?')}
        action={translate('Sign Up')}
      />
    </AuthPage>
  )
}
