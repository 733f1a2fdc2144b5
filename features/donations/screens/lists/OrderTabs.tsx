import type {Id} from '@/api/route'
import {useServer} from '@/api/useServer'
import {usePaced} from '@/ui/lists/usePaced'
import {FreshTabs} from '@/ui/tabs/FreshTabs'
import {kinds, type Kind} from '../../kinds/kinds'
import {OrderCards} from '../../OrderCards'
import {OrderEntry} from '../../OrderEntry'
import {useOrders} from '../../useOrders'
import {useOrderSteps} from '../../useOrderSteps'

const tabs = ['New', 'Paid', 'Delivered'] as const
type Tab = (typeof tabs)[number]

function OrdersIn({kind, tab}: {kind: Kind; tab: Tab}) {
  const {once} = useServer()
  const {orders, removeItem} = useOrders(kind, tab.toUpperCase())
  const {showLabels, edit} = useOrderSteps(kind)
  const {lists, partner} = kinds[kind]
  const act = (id: Id) => (tab === 'New' && lists.canPay ? edit(id) : showLabels(id))
  return (
    <OrderCards
      kind={kind}
      list={usePaced(orders)}
      renderItem={({item: order}) => (
        <OrderEntry
          order={order}
          kind={lists.canRemoveInTabs ? kind : undefined}
          carrierLogo={partner(order)?.logo}
          carrierName={order.carrier?.name}
          handleBtnClick={() => tab !== 'Delivered' && once(() => act(order.id))}
          onItemRemoved={removeItem}
        />
      )}
    />
  )
}

/** The member's orders of one kind in three tabs, by how far they are. */
export const OrderTabs = ({kind}: {kind: Kind}) => (
  <FreshTabs tabs={tabs} renderTab={tab => <OrdersIn kind={kind} tab={tab} />} />
)
