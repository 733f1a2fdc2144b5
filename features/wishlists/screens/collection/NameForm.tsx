import {useIsStillHere} from '@/ui/navigate'
import {CreateNewBoard} from '../../CreateNewBoard'

type Props = {
  name: string
  /** Tells whether it is done. */
  onSave: (name: string) => Promise<boolean>
  onClose: () => void
}

/** Renames a wishlist. */
export function NameForm({name, onSave, onClose}: Props) {
  const isStillHere = useIsStillHere()
  const save = async (next: string) => {
    if ((await onSave(next)) && isStillHere()) onClose()
  }
  return (
    <CreateNewBoard
      selectedBoardName={name}
      placeholder="Wishlist Name"
      buttonText="Save"
      handleCreateNewBoard={save}
    />
  )
}
