import type {ListedItem} from '@/api/records/items'
import {PagedRows} from '@/ui/lists/PagedRows'
import {wholeList} from '@/ui/lists/shownList'
import {space} from '@/ui/theme/themed'
import {useItemCells, type ItemCellsProps} from './useItemCells'

/** `Items` as a part of a page that scrolls by itself: a few entries that the page holds already. */
export function ItemRows({items, ...cells}: ItemCellsProps & {items: readonly ListedItem[]}) {
  const {rows, sheets} = useItemCells(cells)
  return (
    <>
      <PagedRows
        {...rows}
        list={wholeList(items)}
        empty=""
        contentContainerStyle={{paddingHorizontal: space.page - space.gap / 2}}
      />
      {sheets}
    </>
  )
}
