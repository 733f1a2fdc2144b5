import {StyleSheet, View} from 'react-native'

import type {DonationActivityItem} from '@/api/records/charities'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'
import type {Kind} from '../../kinds'
import {countText, localDay, priceOf, statusText} from './activityTexts'
import {Pictures} from './Pictures'
import {row} from './row'

const styles = StyleSheet.create({
  foot: {flexDirection: 'row', justifyContent: 'space-between', gap: space.m, marginTop: 'auto'},
  capitals: {textTransform: 'uppercase'},
})

/** Clothes that were sent or brought to somebody. */
export function Parcel({item, kind}: {item: DonationActivityItem; kind: Kind}) {
  const {items = [], charity, school} = item
  const capitals = kind === 'charity' && styles.capitals
  return (
    <View style={row.all}>
      <Pictures items={items} />
      <View style={row.texts}>
        <Text type="name" style={capitals}>
          {countText(items.length)}
        </Text>
        <Text type="body" style={capitals}>
          {'Donation for: '}
          <Text type="name" style={styles.capitals}>
            {(charity ?? school)?.name}
          </Text>
        </Text>
        <Text type="name">{priceOf(item)}</Text>
        <View style={styles.foot}>
          <Text type="note" tone="secondary">
            {localDay(item.created_at)}
          </Text>
          <Text type="note">{statusText(item.status)}</Text>
        </View>
      </View>
    </View>
  )
}
