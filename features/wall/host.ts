import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'

/** What the screen around a feed card does for it. The card skips a step that is missing. */
export type CardHost = {
  openThreeDots?: (card: ListedItem) => void
  sendToMember?: (id: Id, kind: string) => void
  openShop?: (url: string, id: Id, coupon?: object) => void
  open?: (id: Id, kind: string) => void
  markClicked?: (id: Id, kind: string) => void
  showComments?: (card: ListedItem) => void
}
