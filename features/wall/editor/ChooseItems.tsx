import type {WardrobeItem} from '@/api/records/wardrobe'
import {api} from '@/api/table'
import {Wardrobe} from '@/features/wardrobe/Wardrobe'
import {MiniHeader} from '@/ui/frame/MiniHeader'
import {SafeAreaView} from '@/ui/frame/SafeAreaView'
import {usePagedList} from '@/ui/lists/usePagedList'
import {Overlay} from '@/ui/overlay/Overlay'
import {useTheme} from '@/ui/theme/useTheme'

type Props = {onSelectionSubmit: (items: WardrobeItem[]) => void; onClose: () => void}

const query = {item_img_size: '400x400', sort: 'position', direction: 'asc'}

/** Lets a member choose pieces of their wardrobe, above the post that will name them. */
export function ChooseItems({onSelectionSubmit, onClose}: Props) {
  const {themeMainBackgroundColor} = useTheme()
  // A list of its own: the one in the store may be sorted or grouped for the profile.
  const list = usePagedList((page: number) => api.getWardrobe(page, 18, query), {
    read: ({items, info}) => ({items: Array.isArray(items) ? items : [], info}),
  })
  return (
    <Overlay isModal onDismiss={onClose}>
      <SafeAreaView style={{backgroundColor: themeMainBackgroundColor}}>
        <MiniHeader title="Add Items" onClick={onClose} />
        <Wardrobe viewType="USER_PROFILE" selectionMode list={list} onSelectionSubmit={onSelectionSubmit} />
      </SafeAreaView>
    </Overlay>
  )
}
