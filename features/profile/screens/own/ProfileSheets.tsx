import type {WardrobeItem} from '@/api/records/wardrobe'
import {useAppSelector} from '@/store'
import {ListSelectedItems} from '@/ui/lists/ListSelectedItems'
import {ShareModal} from '@/features/social/ShareModal'
import {ItemMenuSheet} from '@/features/wardrobe/actions/ItemMenuSheet'
import type {ItemSelection} from '@/features/wardrobe/actions/useItemSelection'

type Props = {
  selection: ItemSelection
  /** Whose menu is open. */
  menuItem?: WardrobeItem
  onCloseMenu: () => void
  /** Loads the wardrobe again. */
  onChange: () => void
  isSharing: boolean
  onCloseShare: () => void
}

/** What the own profile lays over its tabs. */
export function ProfileSheets({selection, menuItem, onCloseMenu, onChange, isSharing, onCloseShare}: Props) {
  const username = useAppSelector(({auth}) => auth.user?.username) ?? ''
  return (
    <>
      {selection.isRunning && (
        <ListSelectedItems
          itemsCount={selection.count}
          actionName={selection.label}
          handleSubmit={selection.submit}
          handleCancel={selection.reset}
        />
      )}
      {menuItem && (
        <ItemMenuSheet
          key={menuItem.id}
          place="My Profile"
          item={menuItem}
          onClose={onCloseMenu}
          onChoose={selection.choose}
          onChange={onChange}
        />
      )}
      <ShareModal shareId={username} shareType="users" isOpened={isSharing} onModalClose={onCloseShare} />
    </>
  )
}
