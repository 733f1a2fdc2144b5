import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  box: {gap: 10, marginTop: 10, paddingHorizontal: space.page, paddingBottom: 20, overflow: 'hidden'},
  row: {flexDirection: 'row', gap: space.gap},
  reel: {alignItems: 'center', gap: 5},
})

/** Stories in a row, while they load. */
export function ReelsSkeleton({width}: {width: number}) {
  const translate = useTranslate()
  return (
    <View style={styles.box} role="progressbar" aria-label={translate('Loading')}>
      <Shimmer width="80%" height={20} />
      <View style={styles.row}>
        {[1, 2, 3, 4, 5].map(place => (
          <View key={place} style={styles.reel}>
            <Shimmer width={width} height={width} radius={80} />
            <Shimmer width={50} height={10} radius={2} />
          </View>
        ))}
      </View>
    </View>
  )
}
