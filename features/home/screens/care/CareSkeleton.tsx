import {StyleSheet, View} from 'react-native'

import {Reels} from '@/features/guide/story/Reels'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  page: {paddingTop: space.l},
  banner: {aspectRatio: 350 / 160, marginHorizontal: space.page},
  rows: {gap: 12, paddingHorizontal: space.page, marginTop: 14},
})

/** The Care tab while it loads. */
export function CareSkeleton() {
  const translate = useTranslate()
  return (
    <View style={styles.page}>
      <Shimmer width="auto" radius={radius.sheet} style={styles.banner} />
      <Reels eventPlace="Care Reels" />
      <View style={styles.rows} role="progressbar" aria-label={translate('Loading')}>
        {[1, 2, 3, 4, 5].map(one => (
          <Shimmer key={one} height={size.row} radius={radius.picture} />
        ))}
      </View>
    </View>
  )
}
