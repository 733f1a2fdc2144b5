import type {StatusChip} from '@/api/records/orders'
import {ResellOrders} from './ResellOrders'

export type ResellPurchaseFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

/** The own purchases. */
export const ResellPurchaseFilterList = (props: ResellPurchaseFilterListProps) => (
  <ResellOrders type="BOUGHT" title="My Purchases" {...props} />
)
