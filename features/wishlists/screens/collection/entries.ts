import type {WishlistItem} from '@/api/records/wishlists'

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
