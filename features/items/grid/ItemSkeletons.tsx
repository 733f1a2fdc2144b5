import type {StyleProp, ViewStyle} from 'react-native'

import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {radius, space} from '@/ui/theme/themed'

type Props = {
  numRows?: number
  /** Width to height of their pictures, which are else as high as those of `ItemCell`. */
  ratio?: number
  style?: StyleProp<ViewStyle>
}

/** Cards that are still loading. */
export const ItemSkeletons = ({numRows = 1, ratio, style}: Props) => (
  <GridSkeleton
    columns={2}
    rows={numRows}
    gap={space.gap}
    ratio={ratio}
    height={ratio ? undefined : 200}
    radius={radius.card}
    lines={2}
    // The grid around it leaves half a gap less than the page's margin, and texts are higher than the lines for them.
    style={[{gap: space.gap + 12, paddingHorizontal: space.gap / 2, paddingTop: space.gap}, style]}
  />
)
