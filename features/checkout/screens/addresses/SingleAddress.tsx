import {StyleSheet, View} from 'react-native'

import type {ShippingAddress} from '@/api/records/checkout'
import {Button} from '@/ui/forms/Button'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {share, space} from '@/ui/theme/themed'
import {joined} from '../../addressLines'

type Props = {
  address: ShippingAddress
  onSetDefault: () => void
  onEdit: () => void
  /** Either hands the address to whoever asked for one, or takes it out of the book. */
  onSelect?: () => void
  onRemove: () => void
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: space.m},
  texts: {...share, gap: space.s},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.m},
})

/** An entry of the address book. */
export function SingleAddress({address, onSetDefault, onEdit, onSelect, onRemove}: Props) {
  const translate = useTranslate()
  const {first_name, last_name, house_no, flat_no, street, city, postcode, phone} = address
  return (
    <Card>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text type="name">{joined(' ', first_name, last_name)}</Text>
          <Text type="body">{joined(' ', joined('/', house_no, flat_no), street)}</Text>
          <Text type="body">{joined(', ', city?.name, postcode)}</Text>
          <Text type="body">{joined('', translate('Phone: '), phone)}</Text>
        </View>
        {address.default ? (
          <Button kind="small" title="Default" onPress={() => {}} />
        ) : (
          <Button kind="smallSecond" title="Set Default" onPress={onSetDefault} />
        )}
      </View>
      <View style={styles.buttons}>
        {!onSelect && <Button kind="smallSecond" title="Remove" onPress={onRemove} />}
        <Button kind="smallSecond" title="Edit" onPress={onEdit} />
        {onSelect && <Button kind="small" title="Select" onPress={onSelect} />}
      </View>
    </Card>
  )
}
