import {StyleSheet, View} from 'react-native'

import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {openCardSheet} from '@/platform/cardSheet'
import {config} from '@/platform/config'
import {VeskButton} from '@/ui/forms/VeskButton'
import {Screen} from '@/ui/frame/Screen'
import {useTheme} from '@/ui/theme/useTheme'
import {PayByStripe} from './PayByStripe'

const styles = StyleSheet.create({card: {flex: 1, justifyContent: 'center'}, pay: {fontSize: 20, fontWeight: '700'}})

const publishableKey = config.testPaymentKey
const billing = {name: config.testPaymentName, address: {country: 'GB', postalCode: config.testPaymentPostcode}}

/** For developers: both ways to pay by card, with money that doesn't exist. */
export function Stripe() {
  const {themeGrayBackgroundColor} = useTheme()
  const {send, once, isBusy} = useServer()

  const begin = async () => {
    const answer = await send('POST', api.createTestPayment, {version: '3.0', body: {currency: 'gbp', amount: 100}})
    return answer.ok ? answer.data : undefined
  }
  const openSheet = async () => {
    const payment = await begin()
    if (payment) console.log('Test payment:', await openCardSheet({...payment, publishableKey}, billing))
  }
  return (
    <Screen menu color={themeGrayBackgroundColor}>
      <View style={styles.card}>
        <PayByStripe publishableKey={publishableKey} getClientSecret={async () => (await begin())?.client_secret} />
      </View>
      <VeskButton
        size="large"
        title="Pay with ApplePay"
        customLabelStyles={styles.pay}
        isLoading={isBusy}
        onPress={() => once(openSheet)}
      />
    </Screen>
  )
}
