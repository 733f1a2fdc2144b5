import {useState} from 'react'

import type {WardrobeItem} from '@/api/records/wardrobe'
import type {Id} from '@/api/route'
import {activeStatuses} from '@/lib/itemStatus'
import {useAppDispatch} from '@/store'
import {openAlertMobile} from '@/store/modalAlertMobile'
import {useTranslate} from '@/ui/i18n/useTranslate'
import {handleAddIdToSelectedIds} from '@/ui/item/handleAddIdToSelectedIds'
import {useItemActions} from '@/ui/item/useItemActions'
import {useBoards, type Board} from '@/ui/wishlists/useBoards'

// Each of these runs on several items together; the others run at once on the one item.
const collecting = ['donate', 'donate_external', 'recycle', 'returns']

const isBlocked = ({sold, swapped, statuses}: WardrobeItem) =>
  !!sold || !!swapped || activeStatuses(statuses).length > 0

/** Items of the own profile that are chosen together, for an action or for a board. */
export const useItemSelection = () => {
  const dispatch = useAppDispatch()
  const translate = useTranslate()
  const {run} = useItemActions()
  const {addItems} = useBoards()
  const [actionName, setActionName] = useState('')
  const [ids, setIds] = useState<Id[]>([])
  const [board, setBoard] = useState<Board>()

  const reset = () => {
    setActionName('')
    setIds([])
    setBoard(undefined)
  }
  const change = (next: Id[]) => {
    setIds(next)
    if (!next.length && !board) setActionName('')
  }
  const toggle = (id: Id, name = actionName) =>
    handleAddIdToSelectedIds(id, ids, name, actionName, change, setActionName)

  return {
    /** A board that waits for its first item can be left, too. */
    isRunning: !!ids.length || !!board,
    count: ids.length,
    /** What the bar's button says. */
    label: board ? 'add' : actionName,
    /** The part of a tile's properties that is about choosing. */
    tile: {
      selectedActionName: actionName,
      selectedProductIds: ids,
      selectedBoardId: board?.id,
      handleAddIdToSelectedIds: toggle,
    },
    /** An action was chosen in an item's menu. */
    choose: (item: WardrobeItem, name: string) => {
      const isForMany = collecting.includes(name)
      if (isBlocked(item) || (isForMany && actionName && name !== actionName))
        return void dispatch(openAlertMobile('error', translate('This action is not possible now')))
      if (isForMany) toggle(item.id, name)
      else if (name === 'resell' || name === 'swap') void run(name, [item.id])
    },
    /** The next items that are tapped go on to this board. */
    fill: (chosen: Board) => {
      reset()
      setActionName('board')
      setBoard(chosen)
    },
    submit: async () => {
      const isDone = await (board ? addItems(board, ids) : run(actionName, ids))
      // What failed can be tried again.
      if (isDone) reset()
    },
    reset,
  }
}
export type ItemSelection = ReturnType<typeof useItemSelection>
