import {GridSkeleton} from '@/ui/lists/GridSkeleton'
import {radius} from '@/ui/theme/themed'

const gap = 5

/** The things of one list of the discover page, while they load. */
export const DiscoverSceleton = ({rows}: {rows: number}) => (
  <GridSkeleton columns={3} rows={rows} gap={gap} radius={radius.picture} style={{marginBottom: gap}} />
)
