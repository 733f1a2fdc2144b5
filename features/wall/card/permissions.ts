import type {ContentBlock} from '@/api/records/blocks'

/** What the bar under a card offers. What isn't named is allowed once anything is. */
export type Permissions = {
  showWishlistIcon?: boolean
  allowToLike?: boolean
  allowToComment?: boolean
  allowToShare?: boolean
}

export const permissionsOf = ({meta_data = {}}: ContentBlock): Permissions => ({
  showWishlistIcon: meta_data.can_wishlist,
  allowToLike: meta_data.can_likes,
  allowToComment: meta_data.can_comments,
  allowToShare: meta_data.can_shared,
})
