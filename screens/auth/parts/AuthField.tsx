import type {ComponentProps} from 'react'

import {TextCustomInput} from '@/ui/forms/text/TextCustomInput'
import {themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  input: {
    height: 54,
    borderRadius: 12,
    borderColor: theme.isDark ? '#535353' : '#dfddd6',
    backgroundColor: theme.isDark ? '#282829' : '#fff',
  },
  error: {fontSize: 12, lineHeight: 16},
}))

/** A field of the sign-in screens. Names and passwords begin with no capital. */
export function AuthField(props: ComponentProps<typeof TextCustomInput>) {
  const styles = useStyles()
  return (
    <TextCustomInput autoCapitalize="none" errorCustomStyles={styles.error} {...props} customStyles={styles.input} />
  )
}
