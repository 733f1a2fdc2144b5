import {StyleSheet, View} from 'react-native'

import {useTranslate} from '@/ui/i18n/useTranslate'
import {Shimmer} from '@/ui/lists/Shimmer'
import {avatarSize, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: space.m},
  box: {marginLeft: 'auto'},
})

/** Wishlists to choose from that are still loading. */
export function Skeleton({initial}: {initial?: boolean}) {
  const translate = useTranslate()
  return (
    <View role="progressbar" aria-label={translate('Loading')}>
      {Array.from({length: initial ? 14 : 4}, (_, at) => (
        <View key={at} style={styles.row}>
          <Shimmer width={avatarSize.row} height={avatarSize.row} radius={avatarSize.row / 2} />
          <Shimmer width="40%" height={14} />
          <Shimmer width={22} height={22} style={styles.box} />
        </View>
      ))}
    </View>
  )
}
