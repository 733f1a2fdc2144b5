import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'

const styles = StyleSheet.create({
  group: {gap: 20, marginBottom: 15},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
})

/** A list of choices, while it loads. */
export function MethodSkeleton() {
  const translate = useTranslate()
  return (
    <View style={styles.group} role="progressbar" aria-label={translate('Loading')}>
      {[120, 150].map(width => (
        <View key={width} style={styles.row}>
          <Shimmer width={20} height={20} radius={10} />
          <Shimmer width={width} height={15} radius={4} />
        </View>
      ))}
    </View>
  )
}
