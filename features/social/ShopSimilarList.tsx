import type {ReactElement} from 'react'

import type {ListedItem} from '@/api/records/items'
import type {ShownList} from '@/ui/lists/shownList'

export type ShopSimilarListProps = {
  list: ShownList<ListedItem>
  renderItem: (item: ListedItem) => ReactElement
}

export function ShopSimilarList(_props: ShopSimilarListProps) {
  return null
}
