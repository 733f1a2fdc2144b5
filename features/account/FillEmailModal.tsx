import {useState} from 'react'
import {View} from 'react-native'

import {useServer} from '@/api/useServer'
import {useAppDispatch, useAppSelector} from '@/store'
import {setEmail} from '@/store/auth'
import {getAuth} from '@/store/selectors'
import {FieldError} from '@/ui/forms/FieldError'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {validate, VALIDATOR_EMAIL, VALIDATOR_REQUIRE} from '@/ui/forms/validate'
import {VeskButton} from '@/ui/forms/VeskButton'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {CloseIcon} from '@/ui/icons/CloseIcon'
import {Overlay} from '@/ui/overlay/Overlay'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {typeStyles} from '@/ui/theme/fonts'
import {radius, size, space, themed} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'
import {useCodeChange} from './useCodeChange'

const useStyles = themed(theme => ({
  layer: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.behindDialog},
  card: {
    width: '80%',
    maxWidth: 300,
    minHeight: 315,
    padding: space.page,
    borderRadius: radius.card,
    backgroundColor: theme.homeGrayBackground,
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: size.touch,
    height: size.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {marginTop: space.m, marginBottom: space.xl, textAlign: 'center'},
  field: {backgroundColor: theme.isDark ? '#929698' : '#F7F7F7'},
  tip: {textAlign: 'center'},
  button: {width: 150, alignSelf: 'center', marginTop: space.xl},
  label: typeStyles.name,
  reset: {alignSelf: 'center', minHeight: size.touch, justifyContent: 'center', paddingHorizontal: space.l},
  resetLabel: {textTransform: 'uppercase'},
}))

/** Asks for the e-mail address that an account still lacks. Whoever opens it closes it. */
export function FillEmailModal({onClose}: {onClose: () => void}) {
  const styles = useStyles()
  const translate = useTranslate()
  const dispatch = useAppDispatch()
  const {api, send, isBusy} = useServer()
  const stored = useAppSelector(state => getAuth(state).user?.email)
  const [{new_email, isValid}, setAddress] = useState({new_email: stored ?? '', isValid: false})

  const change = useCodeChange({
    isValid,
    anyCode: true,
    askForCode: () => send('POST', api.checkEmail, {body: {email: new_email, unique: true}}),
    confirm: auth_code => send('POST', api.changeEmail, {body: {new_email, auth_code}}),
    onChanged: () => dispatch(setEmail(new_email)),
  })
  const handleEmailChange = (text: string) =>
    setAddress({new_email: text, isValid: validate(text, [VALIDATOR_REQUIRE(), VALIDATOR_EMAIL()])})

  return (
    <Overlay isModal onDismiss={onClose}>
      <View style={styles.layer} role="dialog" aria-modal aria-label={translate('User details')}>
        <View style={styles.card}>
          <Touchable aria-label={translate('Close')} onPress={onClose} style={styles.close}>
            <CloseIcon size={18} />
          </Touchable>
          <Text type="heading" style={styles.title}>
            {translate(change.isCodeSent ? 'Confirm code' : 'User details')}
          </Text>
          {change.isCodeSent ? (
            <TextCustomInput
              key="code"
              placeholder="Code"
              ignoreLabel
              errorCode="auth_code"
              autoComplete="one-time-code"
              inputMode="numeric"
              value={change.code}
              onChangeText={change.handleAuthCodeChange}
              customStyles={styles.field}
              customErr={<FieldError text={change.isCodeMissing ? translate('Code is required.') : undefined} />}
            />
          ) : (
            <TextCustomInput
              key="email"
              placeholder="Email"
              ignoreLabel
              errorCode="email"
              autoCapitalize="none"
              autoComplete="email"
              inputMode="email"
              value={new_email}
              onChangeText={handleEmailChange}
              customStyles={styles.field}
              customErr={<FieldError text={change.isValueMissing ? translate('Email is required.') : undefined} />}
            />
          )}
          <Text type="body" style={styles.tip}>
            {translate(
              change.isCodeSent
                ? 'Open the email and find the verification code'
                : 'Email is required to create a shipping label',
            )}
          </Text>
          <VeskButton
            title={translate(change.isCodeSent ? 'Confirm' : 'Update')}
            type="green"
            size="medium"
            isLoading={isBusy}
            customStyles={styles.button}
            customLabelStyles={styles.label}
            onPress={() => change.handleSubmit()}
          />
          {change.isCodeSent && (
            <Touchable onPress={change.resetState} style={styles.reset}>
              <Text type="chip" style={styles.resetLabel}>
                {translate('Reset')}
              </Text>
            </Touchable>
          )}
        </View>
      </View>
    </Overlay>
  )
}
