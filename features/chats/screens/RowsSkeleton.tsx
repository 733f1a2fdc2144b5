import {StyleSheet, View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {avatarSize, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 66},
  texts: {flex: 1, gap: space.m},
})

/** Chats or notifications while they load; chats tell their time at the end. */
export const RowsSkeleton = ({numRows, withTime}: {numRows: number; withTime?: boolean}) =>
  Array.from({length: numRows}, (_, at) => (
    <View key={at} style={styles.row}>
      <Shimmer width={avatarSize.row} height={avatarSize.row} radius={avatarSize.row / 2} />
      <View style={styles.texts}>
        <Shimmer width={90} height={10} />
        <Shimmer width={180} height={10} />
      </View>
      {withTime && <Shimmer width={70} height={10} />}
    </View>
  ))
