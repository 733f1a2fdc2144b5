import {Pressable} from 'react-native'

import type {Translate} from '@/ui/i18n/translate'
import {Text} from '@/ui/Text'
import {themed} from '@/ui/theme/themed'

const useStyles = themed(theme => ({
  button: {height: 54, alignItems: 'center', justifyContent: 'center'},
  divided: {borderTopWidth: 1, borderColor: '#cecece'},
  pressed: {backgroundColor: theme.themeGrayBackgroundColor},
  label: {fontSize: 16, lineHeight: 22, textTransform: 'capitalize', color: theme.themeMainFontColor},
}))

type Props = {
  translate: Translate
  handleTermsOfServiceClick: () => void
  handleShowPrivacyClick: () => void
}

/** Asks which of the two documents to show. */
export function TermsModalContent({translate, handleTermsOfServiceClick, handleShowPrivacyClick}: Props) {
  const styles = useStyles()
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={handleTermsOfServiceClick}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{translate('View Terms of Service')}</Text>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        onPress={handleShowPrivacyClick}
        style={({pressed}) => [styles.button, styles.divided, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{translate('View Privacy Policy')}</Text>
      </Pressable>
    </>
  )
}
