import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {imageConstants} from '@/ui/images/imageConstants'

/** What stands for a new item in the wardrobe until the server has finished it. */
export const inProgress = (id: Id, img?: string): WardrobeItem => ({
  id: Number(id),
  processing: 1,
  img: img || imageConstants.veskLogoPlaceholder,
})
