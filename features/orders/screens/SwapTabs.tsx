import type {ReactNode} from 'react'

import type {SwapOrder, SwapRole} from '@/api/records/orders'
import {api} from '@/api/table'
import {usePagedList} from '@/ui/lists/usePagedList'
import {FreshTabs} from '@/ui/tabs/FreshTabs'
import {ProductRows} from './ProductRows'

const statuses = {Swapped: 'NEW', Paid: 'PAID', Sent: 'SENT', Delivered: 'DELIVERED'}
const tabs = ['Swapped', 'Paid', 'Sent', 'Delivered'] as const
type Tab = (typeof tabs)[number]
type Props = {side: SwapRole; renderButton?: (tab: Tab, swap: SwapOrder) => ReactNode}

function Swaps({tab, side, renderButton}: Props & {tab: Tab}) {
  const list = usePagedList(page => api.getSwapOrders(page, 10, side, statuses[tab]))
  return (
    <ProductRows
      list={list}
      itemOf={({items}) => items?.[0]}
      empty="Empty"
      renderButton={swap => renderButton?.(tab, swap)}
    />
  )
}

/** The own swaps on one side, by where they stand. */
export const SwapTabs = (props: Props) => (
  <FreshTabs tabs={tabs} renderTab={tab => <Swaps key={tab} tab={tab} {...props} />} />
)
