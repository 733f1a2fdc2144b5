import type {PageInfo} from '@/api/records/common'

/** Whether the server has more rows than are on show, or hasn't said yet. */
export const hasMore = ({items, answer}: {items: readonly unknown[]; answer?: {info: PageInfo}}) =>
  !answer || items.length < answer.info.total_items
