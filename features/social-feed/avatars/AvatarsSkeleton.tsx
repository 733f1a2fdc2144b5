import {StyleSheet, View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  box: {gap: space.l, paddingHorizontal: space.page},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  next: {flexDirection: 'row', gap: 8.5},
})

const circles = (count: number, width: number) =>
  Array.from({length: count}, (_, at) => <Shimmer key={at} width={width} height={width} radius={width / 2} />)

/** Avatars that are still loading. */
export const AvatarsSkeleton = ({width, hideTopLinePlaceholder}: {width: number; hideTopLinePlaceholder?: boolean}) => (
  <View style={styles.box} role="progressbar">
    {!hideTopLinePlaceholder && <Shimmer width="70%" height={15} />}
    <View style={styles.row}>{circles(6, width)}</View>
  </View>
)

/** The same for more of them, at the end of a row. */
export const AvatarItemSkeleton = ({width}: {width: number}) => <View style={styles.next}>{circles(3, width)}</View>
