import type {StyleProp, ViewStyle} from 'react-native'

import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {radius, space} from '@/ui/theme/themed'

/** Cards that are still loading. */
export const ItemSkeletons = ({numRows = 1, style}: {numRows?: number; style?: StyleProp<ViewStyle>}) => (
  <GridSkeleton
    columns={2}
    rows={numRows}
    gap={space.gap}
    ratio={0.85}
    radius={radius.card}
    lines={2}
    // The grid around it leaves half a gap less than the page's margin, and texts are higher than the lines for them.
    style={[{gap: space.gap + 12, paddingHorizontal: space.gap / 2, paddingTop: space.gap}, style]}
  />
)
