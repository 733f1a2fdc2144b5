import type {ComponentProps} from 'react'

import {FieldError} from '@/ui/forms/FieldError'
import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {useTheme} from '@/ui/theme/useTheme'

type Props = ComponentProps<typeof TextCustomInput> & {
  /** What the form itself has against the value, translated. */
  error?: string
}

/** A field of the sign-in screens. Names and passwords begin with no capital. */
export function AuthField({error, ...props}: Props) {
  const {danger} = useTheme()
  return (
    <TextCustomInput
      autoCapitalize="none"
      customErr={<FieldError text={error} />}
      customStyles={error ? {borderColor: danger} : undefined}
      {...props}
    />
  )
}
