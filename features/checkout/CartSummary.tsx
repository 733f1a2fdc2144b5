import {StyleSheet, View} from 'react-native'

import type {Amount} from '@/api/records/common'
import {isAmount} from '@/features/orders/rules'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space, themed} from '@/ui/theme/themed'

export type CartSummaryProps = {
  subTotal?: Amount
  shipping?: Amount
  buyerProtection?: Amount
  paymentFee?: Amount
  total?: Amount
  /** Items, delivery and total have their lines even where they cost nothing. */
  isFixed?: boolean
}

const styles = StyleSheet.create({
  box: {gap: space.m},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: space.l},
})
const useStyles = themed(theme => ({
  total: {paddingTop: 12, marginTop: space.s, borderTopWidth: 1, borderTopColor: theme.borderBottomColor},
}))

/** What a purchase will cost. */
export function CartSummary({subTotal, shipping, buyerProtection, paymentFee, total, isFixed}: CartSummaryProps) {
  const themedStyles = useStyles()
  const translate = useTranslate()
  const line = (label: string, amount?: Amount, isTotal = false) => (
    <View style={[styles.row, isTotal && themedStyles.total]}>
      <Text type={isTotal ? 'name' : 'body'} tone={isTotal ? 'main' : 'secondary'}>
        {translate(label)}
      </Text>
      <Text type={isTotal ? 'name' : 'body'}>{isAmount(amount) ? `£${amount}` : ''}</Text>
    </View>
  )
  return (
    <View style={styles.box}>
      <Text type="heading">{translate('Cart Summary')}</Text>
      {(isFixed || !!Number(subTotal ?? 0)) && line('Value Of Items', subTotal)}
      {(isFixed || isAmount(shipping)) && line('Delivery', shipping)}
      {isAmount(buyerProtection) && line('BUYER PROTECTION', buyerProtection)}
      {isAmount(paymentFee) && line('PAYMENT FEE', paymentFee)}
      {(isFixed || isAmount(total)) && line('Payment Amount', total, true)}
    </View>
  )
}
