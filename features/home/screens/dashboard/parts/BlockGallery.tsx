import type {ContentBlock} from '@/api/records/blocks'
import type {ListedItem} from '@/api/records/items'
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
  onOpen?: (item: ListedItem) => void
}

/** The items of a block as cards to like, comment, send and wish for. */
export function BlockGallery({block, items = block.items ?? [], onOpen, ...gallery}: Props) {
  const {sheets, reloadBrands} = useDashboard()
  const {host} = useBlockHost(block, 'HOME')
  const navigate = useNavigate()
  const open = (id: ListedItem['id'], kind: string) => {
    const item = items.find(one => one.id === id)
    if (onOpen) return item && onOpen(item)
    host.markClicked?.(id, kind)
    if (typeOf(block) === 'NEW_HOME_SHOPPING') return navigate('MainScreen', {itemIds: items.map(one => one.id)})
    return host.open?.(id, kind)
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
