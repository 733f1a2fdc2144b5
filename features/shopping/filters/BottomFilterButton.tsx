import {Button} from '@/ui/forms/Button'
import {FilterIcon} from '@/ui/icons/FilterIcon'
import {HeartIcon} from '@/ui/icons/HeartIcon'
import {colors} from '@/ui/theme/colors'
import {isActive} from './shoppingFilters'
import type {Filters} from './useFilters'

/** Opens the filters, keeps what is chosen, or leads to what was kept: whatever comes next. */
export function BottomFilterButton({filters}: {filters: Filters}) {
  const {edited, isSaved, isSaving, save, openSheet} = filters
  const isChosen = isActive(edited)
  const Icon = isChosen ? HeartIcon : FilterIcon
  const press = () => {
    if (isSaved) openSheet('saved')
    else if (isChosen) void save()
    else openSheet('new')
  }
  return (
    <Button
      kind="small"
      title={isSaved ? 'Saved Filters' : isChosen ? 'Save Filters' : 'Filters'}
      icon={<Icon size={14} color={colors.white} />}
      isLoading={isSaving}
      onPress={press}
    />
  )
}
