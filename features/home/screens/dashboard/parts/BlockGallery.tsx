import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
import type {Id} from '@/api/route'
import {RecomendationsPostGallery, type GalleryProps} from '@/features/wall/gallery/RecomendationsPostGallery'
import {useBlockHost} from '@/features/wall/useBlockHost'
import {useNavigate} from '@/ui/navigate'
import {useDashboard} from '../DashboardContext'
import {typeOf} from '../shownBlocks'

type Props = Pick<GalleryProps, 'guideBlockName' | 'blockTypeName'> & {
  block: ContentBlock<ListedItem>
  /** In place of the block's own. */
  items?: readonly ListedItem[]
  /** What a card without a page of its own does. */
  onOpen?: (id: Id, name?: string) => void
}

/** The items of a block as cards to like, comment, send and wish for. */
export function BlockGallery({block, items: given, onOpen, ...gallery}: Props) {
  const items = given ?? block.items ?? []
  const {sheets, reloadBrands} = useDashboard()
  const {host} = useBlockHost(block, 'HOME')
  const navigate = useNavigate()
  const open = (id: Id, kind: string) => {
    // The gallery has loaded others meanwhile.
    if (onOpen) return onOpen(id, items.find(one => one.id === id)?.name)
    if (typeOf(block) !== 'NEW_HOME_SHOPPING') return host.open?.(id, kind)
    host.markClicked?.(id, kind)
    return navigate('MainScreen', {itemIds: items.map(one => one.id)})
  }
  return (
    <RecomendationsPostGallery
      {...gallery}
      items={items}
      host={{...host, ...sheets, open}}
      sessionActionView="HOME"
      showWishlistIcon
      allowToLike
      allowToComment
      allowToShare
      getItemsFavouriteBrands={reloadBrands}
    />
  )
}
