import type {Id} from '@/api/route'
import type {GridProduct, WardrobeGridEntry} from '@/features/wardrobe/gridEntry'
import {imageConstants} from '@/ui/images/imageConstants'
import type {ShownList} from '@/ui/lists/shownList'

export type SocialMedium = Pick<GridProduct, 'id' | 'item'> & {media_type?: string}

/** An account at another network, as its import screen shows it. */
export type SocialAccount = {
  kind: 'instagram' | 'tiktok'
  /** It is known whether the account is connected. */
  isReady: boolean
  hasFailed: boolean
  /** None while the account isn't connected. */
  profile?: {avatar?: string | null; username?: string; posts?: number; followers?: number; followings?: number}
  media: ShownList<WardrobeGridEntry<SocialMedium>>
  canSelect: (id: Id) => boolean
  connect: () => void
  /** Tells whether it worked. */
  disconnect: () => Promise<boolean>
  reload: () => void
}

export const entryOf = <Medium extends SocialMedium>(product: Medium, picture?: string | null) => ({
  id: product.id,
  product,
  imageUrl: picture || imageConstants.noPicture,
  itemImgClickRedirect: () => {},
})
