import {PhoneCustomInput} from '@/ui/forms/phone/PhoneCustomInput'
import {colors} from '@/ui/theme/colors'
import {radius, themed} from '@/ui/theme/themed'
import {FieldRow} from '../../parts/FieldRow'

type Props = {
  value: string
  onChangeText: (number: string) => void
  placeholder?: string
  everywhere?: boolean
  disabled?: boolean
}

const useStyles = themed(theme => ({
  box: {borderColor: colors.accent, borderRadius: radius.field, backgroundColor: theme.themeMainBackgroundColor},
  text: {backgroundColor: 'transparent'},
  code: {color: theme.themeMainFontColor},
}))

/** The account's phone number, in a row like the other fields. */
export function PhoneField({everywhere, ...props}: Props) {
  const styles = useStyles()
  return (
    <FieldRow label="Phone">
      <PhoneCustomInput
        errorCode="phone"
        sliceValuePrefix
        customCountryPickerProps={everywhere ? {} : undefined}
        afterContainerStyle={styles.box}
        afterTextContainerStyle={styles.text}
        codeTextStyle={styles.code}
        {...props}
      />
    </FieldRow>
  )
}
