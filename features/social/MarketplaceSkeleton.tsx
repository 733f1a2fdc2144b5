import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {radius, space} from '@/ui/theme/themed'

/** Rows of two `MarketplaceItem` that are still loading. */
export const MarketplaceSkeleton = ({rows = 1}: {rows?: number}) => (
  <GridSkeleton
    columns={2}
    rows={rows}
    gap={space.gap}
    ratio={0.85}
    radius={radius.card}
    lines={2}
    style={{paddingHorizontal: space.gap / 2, paddingBottom: space.page}}
  />
)
