import {useState, type Ref} from 'react'
import {StyleSheet, TextInput, View, type TextInputProps} from 'react-native'

import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {ClashDisplayVariableRegular} from '@/ui/theme/fonts'
import {validate, type Validator} from './validate'

const styles = StyleSheet.create({
  input: {
    ...ClashDisplayVariableRegular,
    minWidth: '100%',
    marginTop: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: '#ccc',
    backgroundColor: colors.white,
    color: colors.black,
    fontSize: 14,
  },
  failed: {borderColor: 'red'},
  locked: {backgroundColor: '#eee'},
  error: {marginTop: 3, color: 'red', fontSize: 11, textAlign: 'left'},
})

type Props = Omit<TextInputProps, 'value' | 'defaultValue'> & {
  initialValue?: string
  initialValid?: boolean
  validators?: Validator[]
  /** What the phone rule needs to know. */
  selectedCountry?: {prefix: string; country: string}
  /** Judges the field as soon as it is entered, not only once it is left. */
  validateOnFocus?: boolean
  /** Shows the error whatever the value is. */
  error?: boolean
  errorText?: string
  setRef?: Ref<TextInput>
}

/** A field that keeps and checks its own value. It shows its error itself; the form learns the text only. */
export function VeskInput({
  initialValue = '',
  initialValid = false,
  validators = [],
  selectedCountry,
  validateOnFocus,
  error,
  errorText,
  setRef,
  style,
  onChangeText,
  onFocus,
  onBlur,
  ...input
}: Props) {
  const [value, setValue] = useState(initialValue)
  const [isValid, setValid] = useState(initialValid)
  const [isTouched, setTouched] = useState(false)
  const hasError = error || (isTouched && !isValid)
  return (
    <View>
      <TextInput
        placeholderTextColor={colors.placeholder}
        {...input}
        ref={setRef}
        value={value}
        onChangeText={text => {
          setValue(text)
          setValid(validate(text, validators, selectedCountry?.prefix, selectedCountry?.country))
          onChangeText?.(text)
        }}
        onFocus={event => {
          if (validateOnFocus) setTouched(true)
          onFocus?.(event)
        }}
        onBlur={event => {
          if (!validateOnFocus) setTouched(true)
          onBlur?.(event)
        }}
        style={[styles.input, hasError && styles.failed, input.editable === false && styles.locked, style]}
      />
      {hasError && errorText ? <Text style={styles.error}>{errorText}</Text> : null}
    </View>
  )
}
