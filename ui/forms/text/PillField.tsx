import type {ComponentProps} from 'react'

import {size, themed} from '@/ui/theme/themed'
import {useTheme} from '@/ui/theme/useTheme'
import {TextCustomInput} from './TextCustomInput'

type Props = Omit<ComponentProps<typeof TextCustomInput>, 'theme' | 'customStyles' | 'customViewStyles'>

const useStyles = themed(theme => ({
  field: {marginBottom: 0},
  input: {
    height: size.touch,
    fontSize: 14,
    color: theme.themeMainFontColor,
    backgroundColor: theme.searchBarBackground,
  },
}))

/** A round field for a search or a few words, with nothing but its placeholder to name it. */
export function PillField(props: Props) {
  const styles = useStyles()
  const {themeGrayFontColor} = useTheme()
  return (
    <TextCustomInput
      {...props}
      theme="grey"
      ignoreLabel
      placeholderTextColor={themeGrayFontColor}
      customViewStyles={styles.field}
      customStyles={styles.input}
    />
  )
}
