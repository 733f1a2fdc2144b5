import {StyleSheet, View} from 'react-native'

import {useAppSize} from '@/ui/frame/useAppSize'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, size, space} from '@/ui/theme/themed'

const styles = StyleSheet.create({
  greeting: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    paddingHorizontal: space.page,
    marginBottom: space.l,
  },
  page: {paddingHorizontal: space.page},
  // Lower than what a finger finds there.
  options: {marginTop: 5, marginBottom: space.l + 5},
  block: {marginBottom: space.xl},
})

/** The greeting while it loads. */
export const GreetingSkeleton = () => (
  <View style={styles.greeting}>
    <Shimmer width={55} height={55} radius={radius.picture} />
    <Shimmer width="50%" height={24} />
  </View>
)

/** What stands below it: the options, a search and the first cards. */
export function DashboardSkeleton() {
  const {width} = useAppSize()
  return (
    <View style={styles.page}>
      <Shimmer height={34} radius={radius.pill} style={styles.options} />
      <Shimmer height={size.touch} radius={radius.pill} style={styles.block} />
      <Shimmer height={width / 2 + 155} radius={radius.sheet} style={styles.block} />
      <Shimmer height={width * 0.35} radius={radius.sheet} />
    </View>
  )
}
