import {useState} from 'react'

import type {WishlistCollection} from '@/api/records/wishlists'
import {useServer} from '@/api/useServer'
import {ChangeVisibilityContent} from '@/ui/audience/ChangeVisibilityContent'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {useIsStillHere} from '@/ui/navigate'
import {ActionRow} from '@/ui/overlay/ActionRow'
import {ActionsModal} from '@/ui/overlay/ActionsModal'
import {useConfirm} from '@/ui/overlay/useConfirm'
import {CreateNewBoard} from '../CreateNewBoard'

type Props = {
  collection: WishlistCollection
  onClose: () => void
  /** Hears of what was saved, even after the menu was left. */
  onChange: () => void
}

/** What its owner can do with a wishlist. */
export function ListMenu({collection: {id, collection_name, visibility}, onClose, onChange}: Props) {
  const translate = useTranslate()
  const confirm = useConfirm()
  const {api, send} = useServer({outlives: true})
  const isStillHere = useIsStillHere()
  const [shown, setShown] = useState<'menu' | 'name' | 'audience'>('menu')

  const done = ({ok}: {ok: boolean}) => {
    if (ok) onChange()
    // The menu of another wishlist may be open by now.
    if (ok && isStillHere()) onClose()
    return ok
  }
  const change = async (changes: Partial<WishlistCollection>) => {
    const body = {collection_name, visibility, ...changes}
    const success = 'Changes have been saved successfully'
    return done(await send('PUT', api.wishlistCollection(id), {body, success}))
  }
  const remove = async () => done(await send('DELETE', api.wishlistCollection(id), {success: 'Wishlist deleted'}))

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
          buttonText={translate('Change')}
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
