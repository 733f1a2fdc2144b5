import {StyleSheet, View} from 'react-native'

import type {FormRow} from '@/api/records/checkout'
import {FieldError} from '@/ui/forms/FieldError'
import {PhoneCustomInput} from '@/ui/forms/phone/PhoneCustomInput'
import {RadioRow} from '@/ui/forms/RadioRow'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {TickRow} from '@/ui/forms/TickRow'
import {useFieldErrors} from '@/ui/forms/useFieldErrors'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import type {Value} from './formValues'
import type {Kind} from './kinds'

type Props = {
  kind: Kind
  row: FormRow
  value?: Value
  onChange: (value: Value) => void
  consent?: boolean
  onConsent: (consent: boolean) => void
  /** It must be filled, and the user has tried to go on without. */
  isMissing?: boolean
}

const styles = StyleSheet.create({
  title: {marginBottom: space.m},
  consent: {marginTop: -space.m},
})

/** One thing that the server asks about an order. An e-mail address has a field of its own beside that of its type. */
export function OrderFormRow({kind, row, value = '', onChange, consent = false, onConsent, isMissing}: Props) {
  const translate = useTranslate()
  const {name, type, title = name} = row
  const errorCode = `form.${name}`
  const refusal = useFieldErrors(errorCode)
  const isUpcycle = kind === 'upcycle'
  const text = String(value)
  const missing = isMissing && <FieldError text={translate('This field is required.')} />
  const heading = (
    <Text type="name" style={styles.title}>
      {translate(title)}
    </Text>
  )

  if (name === 'packages_qty') return null
  return (
    <View>
      {name === 'phone' && (
        <PhoneCustomInput
          errorCode={errorCode}
          placeholder={title}
          isOutlined
          value={text}
          onChangeText={number => onChange(number.replace('+', ''))}
          customErr={missing}
          {...(isUpcycle && {sliceValuePrefix: true, disableArrowIcon: true, customCountryPickerProps: {}})}
        />
      )}
      {type === 'input' && name !== 'phone' && (
        <>
          {!isUpcycle && heading}
          <TextCustomInput
            name={isUpcycle ? title : name}
            placeholder={isUpcycle ? `Enter ${title}` : undefined}
            errorCode={errorCode}
            value={text}
            onChangeText={onChange}
            customErr={missing}
          />
        </>
      )}
      {name === 'email' && (
        <TextCustomInput
          name="Email address"
          errorCode={errorCode}
          autoCapitalize="none"
          autoComplete="email"
          inputMode="email"
          value={text}
          onChangeText={onChange}
          customErr={missing}
        />
      )}
      {name === 'email' && !isUpcycle && (
        <TickRow
          name={translate('Consent to process email')}
          isOn={consent}
          style={styles.consent}
          onPress={() => onConsent(!consent)}
        />
      )}
      {type === 'select' && (
        <View role="radiogroup" aria-label={translate(title)}>
          {heading}
          {isUpcycle && name === 'weight' && (
            <Text type="body" tone="secondary" style={styles.title}>
              {translate('Please enter the size of the package you are sending to Kestrow')}
            </Text>
          )}
          {Object.entries(row.values ?? {}).map(([key, label]) => (
            <RadioRow key={key} name={label} isChosen={text === key} onPress={() => onChange(key)} />
          ))}
          {missing}
          <FieldError text={refusal} />
        </View>
      )}
    </View>
  )
}
