import type {ListedItem} from '@/api/records/items'
import {api} from '@/api/worker'
import {usePagedList} from '@/ui/lists/usePagedList'

/** Where similar things come from: shops, other members' sales, or their wardrobes. */
export type SimilarKind = 'shopping' | 'products' | 'wardrobes'

/** Things like the product on a page, from the address of that page. */
export const useSimilarItems = (kind: SimilarKind, url = '') =>
  usePagedList<ReturnType<typeof api.getSimilarItemsByType>, ListedItem>(page =>
    api.getSimilarItemsByType(kind, url, page),
  )
