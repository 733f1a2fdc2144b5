import {StyleSheet, View} from 'react-native'

import type {ListedItem} from '@/api/records/items'
import {priceText} from '@/lib/price'
import {shortened} from '@/lib/shortened'
import {Text} from '@/ui/Text'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  line: {flexDirection: 'row', gap: space.s, marginTop: space.m},
  old: {textDecorationLine: 'line-through'},
})

/** What a thing costs, and its name. */
export function PriceLine({item}: {item: ListedItem}) {
  const {type, name, price, price_currency, sale_price, sale_price_currency} = item
  if (!name || (type !== 'ITEM' && type !== 'FEED_ITEM')) return null
  const isReduced = !!sale_price
  return (
    <View style={styles.line}>
      {!!price_currency && Number(price) > 0 && (
        <Text type="note" tone="secondary" style={isReduced && styles.old}>
          {priceText(price, price_currency)}
        </Text>
      )}
      {isReduced && !!sale_price_currency && <Text type="note">{priceText(sale_price, sale_price_currency)}</Text>}
      <Text type="note" numberOfLines={1} style={{flexShrink: 1}}>
        {shortened(name, 20)}
      </Text>
    </View>
  )
}
