import type {PageInfo} from '@/api/records/common'

type Listed = {items: readonly unknown[]; answer?: {info: PageInfo}; hasFailed: boolean}

/** Whether the server has more rows than are on show, or will yet say so. */
export const hasMore = ({items, answer, hasFailed}: Listed) =>
  answer ? items.length < answer.info.total_items : !hasFailed
