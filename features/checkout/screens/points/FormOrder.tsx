import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import type {Amount} from '@/api/records/common'
import {space} from '@/ui/theme/themed'
import {PayBar} from '../../PayBar'
import {SecurePayment} from '../../SecurePayment'
import {DeliveryOptions} from './DeliveryOptions'
import type {CarrierForm} from './useCarrierForm'
import type {useFormOrder} from './useFormOrder'

const styles = StyleSheet.create({
  page: {gap: space.xl, padding: space.page},
})

type Props = {
  form: CarrierForm
  order: ReturnType<typeof useFormOrder>
  total?: Amount
  /** What is ordered. */
  head?: ReactNode
  /** Stands between delivery and payment. */
  children?: ReactNode
}

/** Delivery, payment and the button of an order by a form. */
export function FormOrder({form, order, total, head, children}: Props) {
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {head}
        <DeliveryOptions form={form} />
        {children}
        <SecurePayment {...order.payment} />
      </ScrollView>
      <PayBar total={total} title="Pay" isLoading={order.isBusy} onPress={order.submit} />
    </>
  )
}
