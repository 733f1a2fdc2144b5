import type {ItemOwner} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'

type Owned = {owner?: ItemOwner; core_owner?: ItemOwner | null}

/** False for what a member likes of others: such an item names somebody else as its owner, or as its first one. */
export const isOwnItem = ({owner, core_owner}: Owned, userId?: Id) =>
  [owner, core_owner].every(one => !one || String(one.id) === String(userId))
