import {StyleSheet, View} from 'react-native'

import type {ShippingAddress} from '@/api/records/checkout'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import {addressLines} from './addressLines'

type Props = {
  address?: ShippingAddress
  handleSetDelivery: () => void
  withoutEmail?: boolean
}

const styles = StyleSheet.create({
  box: {alignItems: 'flex-start', gap: space.s},
  button: {alignSelf: 'flex-start', marginTop: space.s},
})

/** An address and the way to choose another one. */
export function ChooseDeliveryAddress({address, handleSetDelivery, withoutEmail}: Props) {
  const translate = useTranslate()
  const contact = [
    address?.phone && `Phone: ${address.phone}`,
    !withoutEmail && address?.email && `Email: ${address.email}`,
  ].filter((line): line is string => !!line)
  return (
    <View style={styles.box}>
      {address?.id ? (
        [...addressLines(address), ...contact.map(line => translate(line))].map(line => (
          <Text key={line} type="body">
            {line}
          </Text>
        ))
      ) : (
        <Text type="body" tone="secondary">
          {translate('No address selected')}
        </Text>
      )}
      <Button
        kind="small"
        title={address?.id ? 'Change Address' : 'Select Address'}
        style={styles.button}
        onPress={handleSetDelivery}
      />
    </View>
  )
}
