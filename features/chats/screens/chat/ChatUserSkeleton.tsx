import {StyleSheet, View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: space.m, marginVertical: 20},
  counts: {flexDirection: 'row', gap: space.m},
})

/** The card of the other member, while it loads. */
export const ChatUserSkeleton = () => (
  <View style={styles.card}>
    <Shimmer width={90} height={90} radius={45} />
    <Shimmer width={110} height={20} />
    <View style={styles.counts}>
      <Shimmer width={80} height={20} />
      <Shimmer width={60} height={20} />
    </View>
    <Shimmer width={190} height={20} />
    <Shimmer width={140} height={38} radius={10} />
  </View>
)
