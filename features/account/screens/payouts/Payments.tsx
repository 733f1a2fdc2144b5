import {StyleSheet, View} from 'react-native'

import {usePaymentMethods} from '@/features/checkout/pay/usePaymentMethods'
import {useAppSelector} from '@/store'
import {getDev} from '@/store/selectors'
import {Button} from '@/ui/forms/Button'
import {MenuRow} from '@/ui/forms/MenuRow'
import {Screen} from '@/ui/frame/Screen'
import {Spinner} from '@/ui/frame/Spinner'
import {Loaded} from '@/ui/lists/Loaded'
import {LoadFailure} from '@/ui/lists/LoadFailure'
import {useNavigate} from '@/ui/navigate'
import {Text} from '@/ui/Text'
import {size, space} from '@/ui/theme/themed'
import {FormScroll} from '../../parts/FormScroll'
import {Section} from '../../parts/Section'
import {usePayouts} from './usePayouts'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: size.row},
  name: {flex: 1},
})

function StripeRow() {
  const {payouts, connect, disconnect, isBusy} = usePayouts('stripe')
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <Text type="row">Stripe</Text>
      </View>
      <Loaded record={payouts} isFresh isPart skeleton={<Spinner />}>
        {({id}) =>
          id ? (
            <Button kind="smallSecond" title="Disconnect" isLoading={isBusy} onPress={disconnect} />
          ) : (
            <Button
              kind="small"
              title="Connect"
              isLoading={isBusy}
              onPress={() => connect(() => void payouts.reload())}
            />
          )
        }
      </Loaded>
    </View>
  )
}

/** Where the earnings go. Developers also find the histories of all payments here. */
export function Payments() {
  const navigate = useNavigate()
  const {offers, hasFailed, retry} = usePaymentMethods()
  const isDeveloper = useAppSelector(getDev)
  return (
    <Screen title="Payments">
      <FormScroll>
        <Section title="Withdrawal Options">
          {hasFailed && <LoadFailure onRetry={retry} isPart />}
          {offers('stripe') && <StripeRow />}
        </Section>
        {isDeveloper && (
          <Section title="Transaction History">
            <MenuRow title="View Transaction History" onPress={() => navigate('TransactionHistoryScreen')} />
            <MenuRow title="View Balance History" onPress={() => navigate('BalanceScreen')} />
          </Section>
        )}
      </FormScroll>
    </Screen>
  )
}
