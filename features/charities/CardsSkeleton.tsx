import {View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'
import {cardHeight} from './GivingCard'

/** Stands in for the ways of giving, and for those to whom one gives. */
export const CardsSkeleton = ({count = 5}: {count?: number}) => (
  <View style={{gap: space.gap}}>
    {Array.from({length: count}, (_, at) => (
      <Shimmer key={at} height={cardHeight} radius={radius.card} />
    ))}
  </View>
)
