import {StyleSheet, View} from 'react-native'

import {config} from '@/platform/config'
import {openOutside} from '@/platform/openOutside'
import {useAppDispatch} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTranslate} from '@/ui/i18n/useTranslate'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  content: {
    flex: 1,
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xl,
  },
  title: {marginBottom: space.l, textAlign: 'center'},
  description: {marginBottom: space.xl, textAlign: 'center'},
  label: {fontSize: 22, fontWeight: 'bold'},
})

/** Tells people whose address the server doesn't admit how to ask for help. */
export function VerifyContactScreen({navigation}: ScreenProps<'VerifyContactScreen'>) {
  const translate = useTranslate()
  const dispatch = useAppDispatch()

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack()
  }
  const contact = async () => {
    const isOpen = await openOutside(`mailto:${config.supportEmail}`)
    if (!isOpen) dispatch(openAlertMobile('error', 'Something went wrong!'))
  }

  return (
    <Screen color={colors.white} onBack={goBack}>
      <View style={styles.content}>
        <Text type="display" tone="ink" style={styles.title}>
          {translate('Access denied')}
        </Text>
        <Text type="body" tone="ink" style={styles.description}>
          {translate('This email does not grant access to VESK. Only authorised guests can currently enter.')}
        </Text>
        <VeskButton
          title="Contact support"
          size="large"
          fill
          customLabelStyles={styles.label}
          onPress={() => void contact()}
        />
      </View>
    </Screen>
  )
}
