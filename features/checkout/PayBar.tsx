import type {ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'

import type {Amount} from '@/api/records/common'
import {VeskButton} from '@/ui/forms/VeskButton'
import {FootBar} from '@/ui/frame/FootBar'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'

const styles = StyleSheet.create({sum: {flexGrow: 1}, button: {flexGrow: 2, flexShrink: 1}})

type Props = ComponentProps<typeof VeskButton> & {
  /** In pounds, as soon as it is known. */
  total?: Amount
}

/** What an order costs, beside the button that goes on with it. */
export function PayBar({total, ...button}: Props) {
  const translate = useTranslate()
  return (
    <FootBar>
      <View style={styles.sum}>
        <Text type="note" tone="secondary">
          {translate('Payment Amount')}
        </Text>
        <Text type="name">{total === undefined ? ' ' : `£${Number(total).toFixed(2)}`}</Text>
      </View>
      <VeskButton fill customContainerStyle={styles.button} {...button} />
    </FootBar>
  )
}
