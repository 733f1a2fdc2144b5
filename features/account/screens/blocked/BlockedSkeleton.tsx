import {StyleSheet, View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {avatarSize, size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: space.m},
  button: {marginLeft: 'auto'},
})

/** As many rows as asked for, before their members are there. */
export const BlockedSkeleton = ({numRows = 1}: {numRows?: number}) =>
  Array.from({length: numRows}, (_, at) => (
    <View key={at} style={styles.row}>
      <Shimmer width={avatarSize.row} height={avatarSize.row} radius={avatarSize.row / 2} />
      <Shimmer width={100} height={12} />
      <Shimmer width={85} height={size.smallButton} style={styles.button} />
    </View>
  ))
