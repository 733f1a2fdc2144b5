import type {WardrobeItem} from '@/api/records/wardrobe'
import type {WishlistItem} from '@/api/records/wishlists'
import type {Id} from '@/api/route'

/** What was chosen for an outfit. */
export type PickedOutfitItem =
  | {id: Id; path: string; img_id?: Id; type: 'ITEM'}
  | {id: Id; path: string; type: 'WISHLIST_ITEM'; url?: string | null}

export const ownPick = ({id, img, img_id}: WardrobeItem): PickedOutfitItem => ({
  id,
  path: img ?? '',
  img_id,
  type: 'ITEM',
})

export const wishPick = ({id, target: {image, url}}: WishlistItem): PickedOutfitItem => ({
  id,
  path: image ?? '',
  type: 'WISHLIST_ITEM',
  url,
})

/** Takes out what was picked, and picks what wasn't. */
export const toggled = (picks: readonly PickedOutfitItem[], pick: PickedOutfitItem) => {
  const others = picks.filter(({id}) => id !== pick.id)
  return others.length < picks.length ? others : [...picks, pick]
}
