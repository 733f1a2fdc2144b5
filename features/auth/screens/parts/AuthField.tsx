import type {ComponentProps} from 'react'

import {FieldError} from '@/ui/forms/FieldError'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {useFieldErrors} from '@/ui/forms/useFieldErrors'
import {colors} from '@/ui/theme/colors'
import {useFieldLook} from './useFieldLook'

type Props = ComponentProps<typeof TextCustomInput> & {
  /** What the form itself has against the value, translated. */
  error?: string
}

/** A field of the sign-in screens. Names and passwords begin with no capital. */
export function AuthField({error, ...props}: Props) {
  const look = useFieldLook()
  const isRefused = !!useFieldErrors(props.errorCode) || !!error
  return (
    <TextCustomInput
      autoCapitalize="none"
      customTextContainerStyles={look.label}
      errorCustomStyles={look.error}
      customErr={<FieldError text={error} style={look.error} />}
      {...props}
      customStyles={[look.input, isRefused && {borderColor: colors.error}]}
    />
  )
}
