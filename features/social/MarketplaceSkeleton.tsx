import {ItemSkeletons} from '@/features/items/grid/ItemSkeletons'
import {space} from '@/ui/theme/themed'

/** Rows of two `MarketplaceItem` that are still loading. */
export const MarketplaceSkeleton = ({rows}: {rows?: number}) => (
  <ItemSkeletons numRows={rows} style={{paddingTop: 0, paddingBottom: space.page}} />
)
