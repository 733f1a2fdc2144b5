import {StyleSheet, View} from 'react-native'

import type {Amount} from '@/api/records/common'
import type {Order} from '@/api/records/orders'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'
import {isAmount} from '../../rules'

type Props = {
  item: Pick<
    Order,
    'sub_total' | 'carrier' | 'shipping' | 'buyer_protection' | 'payment_fee' | 'payment_method' | 'total'
  >
  /** With all that the amount is made of. */
  showFullSummary?: boolean
}

const styles = StyleSheet.create({
  box: {gap: space.m},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: space.l},
  label: {flexShrink: 1},
  method: {marginTop: space.m},
  capitalised: {textTransform: 'capitalize'},
  upperCase: {textTransform: 'uppercase'},
})
const useStyles = themed(theme => ({
  total: {paddingTop: 12, borderTopWidth: 1, borderTopColor: theme.borderBottomColor},
}))

const pounds = (amount?: Amount) => (isAmount(amount) ? `£${amount}` : '')

/** What a purchase costs. */
export function OrderSummary({item, showFullSummary}: Props) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  const {carrier, payment_method} = item
  const line = (label: string, amount?: Amount, method?: string) => (
    <View style={styles.row}>
      <Text type="body" tone="secondary" style={styles.label}>
        {translate(label)}
        {!!method && ` ${translate('Method')} - `}
        {!!method && <Text type="name">{method}</Text>}
      </Text>
      <Text type="body">{pounds(amount)}</Text>
    </View>
  )

  return (
    <View style={styles.box}>
      {showFullSummary && (
        <>
          <Text type="heading">{translate('Order Summary')}</Text>
          {line('Value Of Items', item.sub_total)}
          {line('Delivery', item.shipping, carrier?.name)}
          {line('Buyer Protection', item.buyer_protection)}
          {line('Payment Fee', item.payment_fee)}
          <View style={[styles.row, styles.method]}>
            <Text type="body" tone="secondary">
              {translate('Payment Method')}
            </Text>
            <Text type="body" style={styles.capitalised}>
              {translate(payment_method?.name)}
            </Text>
          </View>
        </>
      )}
      <View style={[styles.row, themedStyles.total]}>
        <Text type="name" style={styles.upperCase}>
          {translate('Payment Amount')}
        </Text>
        <Text type="name" style={styles.upperCase}>
          {pounds(item.total)}
        </Text>
      </View>
    </View>
  )
}
