import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  page: {paddingHorizontal: space.page, paddingTop: space.l, gap: space.l},
  row: {flexDirection: 'row', gap: space.gap},
  reel: {flex: 1, alignItems: 'center', gap: space.m},
  circle: {aspectRatio: 1},
})

const five = [1, 2, 3, 4, 5]

/** The Care tab while it loads. */
export function CareSkeleton() {
  const translate = useTranslate()
  return (
    <View style={styles.page} role="progressbar" aria-label={translate('Loading')}>
      <Shimmer height={200} radius={radius.sheet} />
      <View style={styles.row}>
        {five.map(one => (
          <View key={one} style={styles.reel}>
            <Shimmer radius={100} style={styles.circle} />
            <Shimmer width={50} height={10} />
          </View>
        ))}
      </View>
      {five.map(one => (
        <Shimmer key={one} height={size.row} radius={radius.picture} />
      ))}
    </View>
  )
}
