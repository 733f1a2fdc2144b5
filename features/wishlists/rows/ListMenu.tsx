import {useState} from 'react'

import type {WishlistCollection} from '@/api/records/wishlists'
import {ChangeVisibilityContent} from '@/ui/audience/ChangeVisibilityContent'
import {useIsStillHere} from '@/ui/navigate'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {useConfirm} from '@/ui/overlay/useConfirm'
import {CreateNewBoard} from '../CreateNewBoard'
import {useWishlistWrites} from '../useWishlistWrites'

type Props = {
  collection: WishlistCollection
  onClose: () => void
  /** Hears of what was saved, even after the menu was left. */
  onChange: () => void
}

/** What its owner can do with a wishlist. */
export function ListMenu({collection, onClose, onChange}: Props) {
  const {id, collection_name, visibility} = collection
  const confirm = useConfirm()
  const writes = useWishlistWrites()
  const isStillHere = useIsStillHere()
  const [shown, setShown] = useState<'menu' | 'name' | 'audience'>('menu')

  const done = (ok: boolean) => {
    if (ok) onChange()
    // The menu of another wishlist may be open by now.
    if (ok && isStillHere()) onClose()
    return ok
  }
  const change = async (changes: Partial<WishlistCollection>) => done(await writes.change(id, changes))
  const remove = async () => done(await writes.remove(id))

  return (
    <ActionsModal key={shown} label="Wishlist" handleCancel={onClose}>
      {shown === 'menu' && (
        <>
          <ActionRow title="Edit Name" onPress={() => setShown('name')} />
          <ActionRow title="Audience" onPress={() => setShown('audience')} />
          <ActionRow title="Delete Wishlist" isDanger onPress={() => confirm('Are you sure?', 'Delete', remove)} />
        </>
      )}
      {shown === 'name' && (
        <CreateNewBoard
          selectedBoardName={collection_name}
          placeholder="Wishlist Name"
          handleCreateNewBoard={name => change({collection_name: name})}
        />
      )}
      {shown === 'audience' && (
        <ChangeVisibilityContent
          productVisibility={visibility}
          handleSetProductVisibility={next => void change({visibility: next})}
        />
      )}
    </ActionsModal>
  )
}
