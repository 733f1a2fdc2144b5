import {api} from '@/api/worker'
import {useOnly} from '@/ui/lists/useOnly'
import {usePagedList} from '@/ui/lists/usePagedList'

/** The wishlists that the user may put things into. Price alerts lie in one of their own, which fills itself. */
export const useFillable = (isWanted = true) => {
  const all = usePagedList(() => (isWanted ? api.wishlistCollections : undefined))
  return useOnly(all, ({collection_name}) => collection_name !== 'Price Alerts')
}
