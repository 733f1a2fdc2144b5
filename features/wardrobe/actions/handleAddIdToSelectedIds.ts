import type {Id} from '@/api/route'

/** A tap on an item while items are being selected: another action starts the selection over with this one. */
export const handleAddIdToSelectedIds = <Action>(
  id: Id,
  selectedIds: readonly Id[],
  action: Action,
  selectedAction: Action,
  setSelectedIds: (ids: Id[]) => void,
  setSelectedAction: (action: Action) => void,
) => {
  if (action === selectedAction) {
    const others = selectedIds.filter(one => one !== id)
    return setSelectedIds(others.length < selectedIds.length ? others : [...selectedIds, id])
  }
  setSelectedAction(action)
  setSelectedIds([id])
}
