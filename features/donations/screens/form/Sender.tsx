import {StyleSheet, View} from 'react-native'

import type {ShippingAddress} from '@/api/records/checkout'
import {addressLines} from '@/features/checkout/addressLines'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({box: {gap: space.s}, button: {marginTop: space.m}})

/** Who sends a parcel, and from where. */
export function Sender({address, onChange}: {address?: ShippingAddress; onChange: () => void}) {
  const translate = useTranslate()
  return (
    <View style={styles.box}>
      <Text type="name">{translate('Your address')}</Text>
      {address &&
        addressLines(address).map(line => (
          <Text key={line} type="body" tone="secondary">
            {line}
          </Text>
        ))}
      <Button title="Change Address" style={styles.button} onPress={onChange} />
    </View>
  )
}
