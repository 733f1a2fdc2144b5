import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'
import type {CardHost} from './host'

export type RecommendationPostProps = {
  item: ContentBlock<ListedItem>
  /** The place, for the log. */
  sessionActionView: string
  host?: CardHost
  isWallView?: boolean
  isMarketplace?: boolean
  singlePost?: boolean
  customPadding?: number
  scrollToCommentId?: Id
}

export function RecommendationPost(_props: RecommendationPostProps) {
  return null
}
