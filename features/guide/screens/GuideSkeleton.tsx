import {View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'

/** The summary, the cards of the profile and the first menu, while they load. */
export const GuideSkeleton = () => (
  <View style={{gap: space.xl, paddingHorizontal: space.page}}>
    <Shimmer height={60} />
    <Shimmer height={250} radius={radius.sheet} />
    <Shimmer height={44} />
    <Shimmer height={44} />
    <Shimmer height={44} />
  </View>
)
