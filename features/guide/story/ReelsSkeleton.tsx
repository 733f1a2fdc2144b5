import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', overflow: 'hidden'},
  reel: {alignItems: 'center', gap: 5},
})

/** Stories in a row, while they load. */
export function ReelsSkeleton({width, style}: {width: number; style: StyleProp<ViewStyle>}) {
  const translate = useTranslate()
  return (
    <View style={[style, styles.row]} role="progressbar" aria-label={translate('Loading')}>
      {[1, 2, 3, 4, 5].map(place => (
        <View key={place} style={styles.reel}>
          <Shimmer width={width} height={width} radius={80} />
          <Shimmer width={Math.min(50, width)} height={11} radius={2} />
        </View>
      ))}
    </View>
  )
}
