import {View} from 'react-native'

import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {Shimmer} from '@/ui/lists/Shimmer'
import {radius, space} from '@/ui/theme/themed'

type Props = {
  /** One row of big cards, of which the last is cut off, as in a gallery. */
  oneRow?: boolean
  /** What stands above a page of cards. */
  showHeader?: boolean
}

/** Cards of recommendations that are still loading. */
export function RecommendationsSceleton({oneRow, showHeader}: Props) {
  return (
    <View style={{gap: space.xl, paddingHorizontal: space.page, paddingTop: space.l, overflow: 'hidden'}}>
      {showHeader && (
        <View style={{gap: space.gap}}>
          <Shimmer width={150} height={30} radius={radius.pill} />
          <Shimmer height={70} radius={radius.sheet} />
          <Shimmer height={40} radius={radius.pill} />
        </View>
      )}
      <GridSkeleton
        columns={2}
        rows={oneRow ? 1 : 3}
        lines={1}
        radius={radius.picture}
        showOwner
        style={oneRow && {width: '135%'}}
      />
    </View>
  )
}
