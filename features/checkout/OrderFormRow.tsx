import type {ComponentProps} from 'react'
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

/** In what the rows of one form can look unlike those of another. */
export type RowLook = {
  /** A text's title stands in its field, not above. */
  isTitleInside?: boolean
  phone?: Pick<
    ComponentProps<typeof PhoneCustomInput>,
    'sliceValuePrefix' | 'disableArrowIcon' | 'customCountryPickerProps'
  >
  /** In English, below the title of the choice with that name. */
  hints?: Record<string, string>
}
type Props = RowLook & {
  row: FormRow
  value?: Value
  onChange: (value: Value) => void
  /** The order is made, and stays as it is. */
  isFixed?: boolean
  consent?: boolean
  /** Without it nobody is asked whether the e-mail address may be used. */
  onConsent?: (consent: boolean) => void
  /** It must be filled, and the user has tried to go on without. */
  isMissing?: boolean
}

const styles = StyleSheet.create({
  title: {marginBottom: space.m},
  consent: {marginTop: -space.m},
})

/** One thing that the server asks about an order. An e-mail address has a field of its own, whatever its type. */
export function OrderFormRow({
  row,
  value = '',
  onChange,
  consent = false,
  onConsent,
  isMissing,
  isFixed,
  ...look
}: Props) {
  const translate = useTranslate()
  const {name, type, title = name} = row
  const errorCode = `form.${name}`
  const refusal = useFieldErrors(errorCode)
  const {isTitleInside, phone, hints} = look
  const text = String(value)
  // Its name hides the field of a pick-up point, which is chosen on the map.
  const hidesField = name === 'point_id' && !isTitleInside
  const options = Object.entries(row.values ?? {}).filter(([key]) => !isFixed || key === text)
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
          disabled={isFixed}
          value={text}
          onChangeText={number => onChange(number.replace('+', ''))}
          customErr={missing}
          {...phone}
        />
      )}
      {type === 'input' && name !== 'phone' && name !== 'email' && (
        <>
          {!isTitleInside && heading}
          <TextCustomInput
            name={hidesField ? name : title}
            placeholder={isTitleInside ? `Enter ${title}` : undefined}
            errorCode={errorCode}
            disabled={isFixed}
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
          disabled={isFixed}
          value={text}
          onChangeText={onChange}
          customErr={missing}
        />
      )}
      {name === 'email' && onConsent && !isFixed && (
        <TickRow
          title="Consent to process email"
          isOn={consent}
          style={styles.consent}
          onPress={() => onConsent(!consent)}
        />
      )}
      {type === 'select' && (
        <View role="radiogroup" aria-label={translate(title)}>
          {heading}
          {!!hints?.[name] && (
            <Text type="body" tone="secondary" style={styles.title}>
              {translate(hints[name])}
            </Text>
          )}
          {options.map(([key, label]) => (
            <RadioRow key={key} name={label} isChosen={text === key} onPress={() => onChange(key)} />
          ))}
          {missing}
          <FieldError text={refusal} />
        </View>
      )}
    </View>
  )
}
