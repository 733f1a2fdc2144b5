import type {ListedItem} from '@/api/records/items'
import type {WishlistItem} from '@/api/records/wishlists'
import type {Id} from '@/api/route'

/** What the viewer is to the wishlist on show. */
export type Viewer = {isAuthor: boolean; haveSharedAccess: boolean; me?: string}

/** The marks of an entry: nothing where the viewer gets none, else whether it is filled. */
export const marksOf = ({target, created_by, price_alert_data}: WishlistItem, viewer: Viewer) => {
  const isOwn = !!created_by && created_by.username === viewer.me
  return {
    star: viewer.isAuthor || (viewer.haveSharedAccess && isOwn) ? isOwn || !!target.collections?.length : undefined,
    alert: target.actions?.price_alert ? price_alert_data?.wishlist_item_id !== undefined : undefined,
  }
}

/** The entries after something has happened to one of their products. */
export const entriesAfter = (entries: readonly WishlistItem[], product: Id, changes: Partial<ListedItem>) => {
  if (changes.wishlist === false) return entries.filter(({target}) => target.id !== product)
  if (!('price_alert_data' in changes)) return [...entries]
  const price_alert_data = changes.price_alert_data ?? null
  return entries.map(entry => (entry.target.id === product ? {...entry, price_alert_data} : entry))
}
