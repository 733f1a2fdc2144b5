import {StyleSheet, View} from 'react-native'

import {config} from '@/platform/config'
import {openOutside} from '@/platform/openOutside'
import {useAppDispatch} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {VeskButton} from '@/ui/forms/VeskButton'
import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {BackIcon} from '@/ui/icons/BackIcon'
import type {ScreenProps} from '@/ui/screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {size, space} from '@/ui/theme/themed'
import {Touchable} from '@/ui/Touchable'

const styles = StyleSheet.create({
  page: {backgroundColor: colors.white},
  back: {
    position: 'absolute',
    top: 10,
    left: 10,
    zIndex: 1,
    width: size.touch,
    height: size.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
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
  button: {width: '100%'},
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
    <SafeAreaView style={styles.page}>
      <View style={styles.content}>
        <Text type="display" tone="ink" style={styles.title}>
          {translate('Access denied')}
        </Text>
        <Text type="body" tone="ink" style={styles.description}>
          {translate('This email does not grant access to VESK. Only authorised guests can currently enter.')}
        </Text>
        <VeskButton
          title={translate('Contact support')}
          type="green"
          size="large"
          customStyles={styles.button}
          customLabelStyles={styles.label}
          onPress={() => void contact()}
        />
      </View>
      <Touchable aria-label={translate('Back')} onPress={goBack} style={styles.back}>
        <BackIcon size={25} color="#000" />
      </Touchable>
    </SafeAreaView>
  )
}
