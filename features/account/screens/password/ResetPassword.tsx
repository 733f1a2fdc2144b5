import {useState} from 'react'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppDispatch} from '@/store'
import {setPasswordAuthorized} from '@/store/auth'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {SaveButton} from '../../parts/SaveButton'

/** Sets a password without asking for an old one, which the server judges. Only links lead here. */
export function ResetPassword() {
  const dispatch = useAppDispatch()
  const {send, isBusy} = useServer({outlives: true})
  const [password, setPassword] = useState('')
  const [password_confirmation, setConfirmation] = useState('')

  const field = (name: string, errorCode: string, value: string, onChangeText: (text: string) => void) => (
    <TextCustomInput
      name={name}
      errorCode={errorCode}
      type="password"
      autoCapitalize="none"
      autoComplete="new-password"
      value={value}
      onChangeText={onChangeText}
    />
  )
  const reset = async () => {
    const body = {password, password_confirmation}
    const answer = await send('POST', api.changePassword, {body, success: true})
    // The next change needs this one as the old password.
    if (answer.ok) dispatch(setPasswordAuthorized())
  }
  return (
    <Screen menu="short">
      <FormScroll>
        {field('New Password', 'password', password, setPassword)}
        {field('New Password Confirmation', 'password_confirmation', password_confirmation, setConfirmation)}
        <SaveButton isPage title="Reset" isBusy={isBusy} onPress={() => void reset()} />
      </FormScroll>
    </Screen>
  )
}
