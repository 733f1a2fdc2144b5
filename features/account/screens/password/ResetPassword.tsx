import {useState} from 'react'

import {useServer} from '@/api/useServer'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {Screen} from '@/ui/frame/Screen'
import {FormScroll} from '../../parts/FormScroll'
import {SaveButton} from '../../parts/SaveButton'

/** Sets a password without asking for an old one, which the server judges. Only links lead here. */
export function ResetPassword() {
  const {api, send, isBusy} = useServer()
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
  const reset = () =>
    send('POST', api.changePassword, {
      body: {password, password_confirmation},
      success: 'Changes have been saved successfully',
    })
  return (
    <Screen menu>
      <FormScroll>
        {field('New Password', 'password', password, setPassword)}
        {field('New Password Confirmation', 'password_confirmation', password_confirmation, setConfirmation)}
        <SaveButton isPage title="Reset" isBusy={isBusy} onPress={() => void reset()} />
      </FormScroll>
    </Screen>
  )
}
