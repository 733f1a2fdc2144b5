import {api} from '@/api/table'
import {useOnly} from '@/ui/lists/useOnly'
import {usePagedList} from '@/ui/lists/usePagedList'
import {isOfAlerts} from '../isOfAlerts'

/** The wishlists that the user may put things into. */
export const useFillable = (isWanted = true) => {
  const all = usePagedList(() => (isWanted ? api.wishlistCollections : undefined))
  return useOnly(all, list => !isOfAlerts(list))
}
