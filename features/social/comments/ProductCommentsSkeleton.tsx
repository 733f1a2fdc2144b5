import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, paddingHorizontal: space.page, paddingVertical: 10},
  bars: {gap: space.m},
})

/** Comments that are still loading. */
export function ProductCommentsSkeleton({rows = 1}: {rows?: number}) {
  const translate = useTranslate()
  return (
    <View role="progressbar" aria-label={translate('Loading')}>
      {Array.from({length: rows}, (_, at) => (
        <View key={at} style={styles.row}>
          <Shimmer width={40} height={40} radius={20} />
          <View style={styles.bars}>
            <Shimmer width={100} height={10} />
            <Shimmer width={175} height={15} />
          </View>
        </View>
      ))}
    </View>
  )
}
