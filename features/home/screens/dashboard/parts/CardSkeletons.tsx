import {View} from 'react-native'

import {Shimmer} from '@/ui/lists/Shimmer'
import {space} from '@/ui/theme/themed'

/** Cards that are still to come. The row runs out of the screen, as theirs does. */
export const CardSkeletons = ({width}: {width: number}) => (
  <View
    style={{
      flexDirection: 'row',
      gap: space.gap,
      paddingHorizontal: space.page,
      paddingBottom: space.l,
      overflow: 'hidden',
    }}
  >
    {[1, 2, 3, 4].map(at => (
      <Shimmer key={at} width={width} height={width} radius={13} style={{flexShrink: 0}} />
    ))}
  </View>
)
