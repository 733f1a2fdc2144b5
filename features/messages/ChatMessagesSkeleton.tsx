import {StyleSheet, View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {avatarSize, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  rows: {width: '100%', paddingHorizontal: space.page},
  other: {flexDirection: 'row', alignItems: 'center', gap: space.m, marginVertical: space.m},
  own: {alignSelf: 'flex-end', marginBottom: space.m},
})

/** What somebody says and is answered, while it loads. */
export const ChatMessagesSkeleton = ({numRows}: {numRows?: number}) => (
  <View style={styles.rows}>
    {Array.from({length: numRows || 1}, (_, at) => (
      <View key={at}>
        <View style={styles.other}>
          <Shimmer width={avatarSize.chat} height={avatarSize.chat} radius={avatarSize.chat / 2} />
          <Shimmer width={110} height={20} radius={10} />
        </View>
        <Shimmer width={130} height={20} radius={10} style={styles.own} />
      </View>
    ))}
  </View>
)
