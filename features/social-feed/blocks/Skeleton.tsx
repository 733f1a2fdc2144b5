import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {paddingHorizontal: space.page, paddingBottom: 30},
  head: {flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44},
  bars: {gap: 6},
  box: {aspectRatio: 1},
})

/** Blocks of the social lists that are still loading. */
export function Skeleton({numRows}: {numRows?: number}) {
  const translate = useTranslate()
  return (
    <View role="progressbar" aria-label={translate('Loading')}>
      {Array.from({length: numRows || 1}, (_, at) => (
        <View key={at} style={styles.row}>
          <View style={styles.head}>
            <Shimmer width={25} height={25} radius={13} />
            <View style={styles.bars}>
              <Shimmer width={100} height={6} />
              <Shimmer width={150} height={6} />
            </View>
          </View>
          <Shimmer radius={radius.card} style={styles.box} />
        </View>
      ))}
    </View>
  )
}
