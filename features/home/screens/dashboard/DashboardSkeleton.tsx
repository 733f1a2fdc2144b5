import {View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'

/** The greeting, the options and the first cards, while they load. */
export const DashboardSkeleton = () => (
  <View style={{gap: space.l, paddingHorizontal: space.page}}>
    <View style={{flexDirection: 'row', alignItems: 'center', gap: space.l}}>
      <Shimmer width={55} height={55} radius={radius.picture} />
      <Shimmer width="50%" height={24} />
    </View>
    <Shimmer height={34} radius={radius.pill} />
    <Shimmer height={300} radius={radius.sheet} />
    <Shimmer height={150} radius={radius.sheet} />
  </View>
)
