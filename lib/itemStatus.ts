import type {Flag} from '@/api/records/common'
import type {ItemStatuses} from '@/api/records/wardrobe'

type Marked = {statuses?: ItemStatuses; item?: {statuses?: ItemStatuses}; swapped?: Flag; bought?: Flag; sold?: Flag}

/** The actions that run on an item, in the order in which the server names them. */
export const activeStatuses = (statuses: ItemStatuses = {}) =>
  (Object.keys(statuses) as (keyof ItemStatuses)[]).filter(name => statuses[name] === 1)

/** Whether an action runs on an item, however the server marks it. */
export const isInStatus = (name: keyof ItemStatuses, statuses?: ItemStatuses | null) => !!statuses?.[name]

const statusesOf = ({statuses, item}: Marked) => statuses ?? item?.statuses

/** What the badge on an item's picture says: "sold", or "resell | swap". */
export const getStatusText = (item: Marked) => {
  const statuses = statusesOf(item)
  if (!statuses) return ''
  if (item.swapped) return 'swapped'
  return item.bought ? 'sold' : activeStatuses(statuses).join(' | ')
}

/** Sold or swapped away, whatever its statuses still say. */
export const isGone = ({sold, bought, swapped}: Marked) => !!sold || !!bought || !!swapped

/** An item that is gone, or that an action runs on, is free for no other action. */
export const isTaken = (item: Marked) => isGone(item) || activeStatuses(statusesOf(item)).length > 0
