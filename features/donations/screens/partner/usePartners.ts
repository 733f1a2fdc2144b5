import type {Recycler} from '@/api/records/donations'
import {withQuery} from '@/api/route'
import {api} from '@/api/table'
import {wholeList} from '@/ui/lists/shownList'
import {usePagedList} from '@/ui/lists/usePagedList'
import type {DonationsRoutes} from '../../routes'

export type PartnerParams = DonationsRoutes['RecyclerListScreen']

/** The upcycling partners, as the screen before handed them over or as the server has them. */
export const usePartners = (params: PartnerParams) => {
  const {recyclerList = [], recycler, upcycle_items, selectedProductIDS} = params ?? {}
  const isGiven = !!selectedProductIDS?.length
  const loaded = usePagedList(() => (isGiven ? undefined : withQuery(api.getRecyclersList, {ext: 'svg'})), {
    version: '5.7',
    read: ({recyclers}) => ({items: recyclers}),
  })
  const [first, ...others] = loaded.items
  // The only partner shows its products at once.
  const single: Recycler | undefined = first?.upcycle_items && !others.length ? first : undefined
  const partner = recycler ?? single
  return {
    list: isGiven ? wholeList(recyclerList) : loaded,
    partners: recyclerList.length ? recyclerList : single ? [] : loaded.items,
    partner,
    products: upcycle_items ?? single?.upcycle_items ?? [],
    isShippedFree: !!single?.carrier?.free_shipping,
  }
}
