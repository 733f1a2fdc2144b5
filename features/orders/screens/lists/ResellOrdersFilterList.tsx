import type {StatusChip} from '@/api/records/orders'
import {ResellOrders} from './ResellOrders'

export type ResellOrdersFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

/** The own sales. */
export const ResellOrdersFilterList = (props: ResellOrdersFilterListProps) => (
  <ResellOrders type="SOLD" title="Orders" {...props} />
)
