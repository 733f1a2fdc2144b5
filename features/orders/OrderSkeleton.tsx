import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, size, space} from '@/ui/theme/themed'
import {OrderFrame} from './OrderFrame'

type Props = {
  /** Without it something smaller is on its way, such as a gift or a carrier. */
  kind?: 'order' | 'swap'
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: space.m},
  ends: {flexDirection: 'row', justifyContent: 'space-between'},
})

/** The card of an order that is on its way, as high as what comes. */
export function OrderSkeleton({kind}: Props) {
  const translate = useTranslate()
  return (
    <View role="progressbar" aria-label={translate('Loading')}>
      <OrderFrame>
        {kind && (
          <View style={styles.ends}>
            <Shimmer width={70} height={32} radius={radius.pill} />
            <Shimmer width={120} height={32} />
          </View>
        )}
        <View style={styles.row}>
          <Shimmer width={90} height={106} radius={radius.picture} />
          <View style={styles.texts}>
            <Shimmer width="80%" height={16} />
            <Shimmer width="50%" height={14} />
          </View>
        </View>
        {kind !== 'swap' && (
          <>
            <Shimmer height={1} />
            <View style={styles.ends}>
              <Shimmer width={110} height={16} />
              <Shimmer width={50} height={16} />
            </View>
          </>
        )}
        {kind && <Shimmer height={size.button} />}
      </OrderFrame>
    </View>
  )
}
