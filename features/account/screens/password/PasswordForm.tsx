import {useState} from 'react'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {useAppDispatch, useAppSelector} from '@/store'
import {setPasswordAuthorized} from '@/store/auth'
import {FieldError} from '@/ui/forms/FieldError'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {validate, VALIDATOR_EQUAL, VALIDATOR_MINLENGTH, VALIDATOR_REQUIRE} from '@/ui/forms/validate'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {FieldRow} from '../../parts/FieldRow'
import {SaveButton} from '../../parts/SaveButton'

const empty = {previous_password: '', password: '', password_confirmation: ''}
type Field = keyof typeof empty

const rules = [VALIDATOR_REQUIRE(), VALIDATOR_MINLENGTH(5)]

/** Changes the account's password, or sets its first one. */
export function PasswordForm({isPage}: {isPage?: boolean}) {
  const translate = useTranslate()
  const dispatch = useAppDispatch()
  const {send, isBusy} = useServer({outlives: true})
  const hasPassword = useAppSelector(({auth}) => !!auth.user?.password_authorized)
  const [texts, setTexts] = useState(empty)
  const [showsErrors, setShowsErrors] = useState(false)
  const {previous_password, password, password_confirmation} = texts
  const isValid: Record<Field, boolean> = {
    previous_password: !hasPassword || validate(previous_password, rules),
    password: validate(password, rules),
    password_confirmation: validate(password_confirmation, [...rules, VALIDATOR_EQUAL(password)]),
  }

  const save = async () => {
    const isReady = Object.values(isValid).every(Boolean)
    setShowsErrors(!isReady)
    if (!isReady) return
    const body = {...(hasPassword && {previous_password}), password, password_confirmation}
    const answer = await send('POST', api.changePassword, {body, success: true})
    if (!answer.ok) return
    dispatch(setPasswordAuthorized())
    setTexts(now => (now === texts ? empty : now))
  }

  const field = (name: Field, label: string, error: string) => (
    <FieldRow label={label}>
      <TextCustomInput
        name={label}
        ignoreLabel
        type="password"
        autoCapitalize="none"
        autoComplete={name === 'previous_password' ? 'current-password' : 'new-password'}
        errorCode={name}
        value={texts[name]}
        onChangeText={text => setTexts(now => ({...now, [name]: text}))}
        customErr={<FieldError text={showsErrors && !isValid[name] ? translate(error) : undefined} />}
      />
    </FieldRow>
  )
  return (
    <>
      {hasPassword && field('previous_password', 'Old password', 'Old password is required.')}
      {field('password', 'Password', 'New password is required.')}
      {field('password_confirmation', 'Repeat \nPassword', 'Passwords doesn`t match.')}
      <SaveButton title="Save" isBusy={isBusy} isPage={isPage} onPress={() => void save()} />
    </>
  )
}
