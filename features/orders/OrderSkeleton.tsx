import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'
import {OrderFrame} from './OrderFrame'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: space.m},
  ends: {flexDirection: 'row', justifyContent: 'space-between'},
})

/** The card of an order that is on its way. */
export function OrderSkeleton() {
  const translate = useTranslate()
  return (
    <View role="progressbar" aria-label={translate('Loading')}>
      <OrderFrame>
        <View style={styles.row}>
          <Shimmer width={90} height={106} radius={radius.picture} />
          <View style={styles.texts}>
            <Shimmer width="80%" height={16} />
            <Shimmer width="50%" height={14} />
          </View>
        </View>
        <Shimmer height={1} />
        <View style={styles.ends}>
          <Shimmer width={110} height={16} />
          <Shimmer width={50} height={16} />
        </View>
      </OrderFrame>
    </View>
  )
}
