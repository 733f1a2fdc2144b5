import {ActionRow} from '@/ui/overlay/ActionRow'
import {useConfirm} from '@/ui/overlay/useConfirm'

type Props = {
  /** Opens the host's editor for the board's name. */
  setShowEditBoardModal: (isShown: true) => void
  /** Gives false when it failed. */
  handleDeleteBoardName: () => Promise<boolean>
}

/** What its owner can do with a board; stands in an `ActionsModal`. */
export function ChangeCategoryModalContent({setShowEditBoardModal, handleDeleteBoardName}: Props) {
  const confirm = useConfirm()
  return (
    <>
      <ActionRow title="Edit Name" onPress={() => setShowEditBoardModal(true)} />
      <ActionRow
        title="Delete Board"
        isDanger
        onPress={() => confirm('Are you sure?', 'Continue', handleDeleteBoardName)}
      />
    </>
  )
}
