import {usePagedList} from '@/ui/lists/usePagedList'
import type {Id} from '@/api/route'
import {kinds, type Kind} from './kinds/kinds'

/** The member's orders of one kind, in one status or in all. */
export const useOrders = (kind: Kind, status?: string | null, version?: string) => {
  const {page} = kinds[kind]
  const orders = usePagedList(at => page(at, status), {version})
  return {
    orders,
    removeItem: (orderId: Id, itemId: Id) =>
      orders.setItems(all =>
        all.map(order =>
          order.id === orderId ? {...order, items: order.items?.filter(({id}) => id !== itemId)} : order,
        ),
      ),
  }
}
