import type {StatusChip} from '@/api/records/orders'

export type ResellPurchaseFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

export function ResellPurchaseFilterList(_props: ResellPurchaseFilterListProps) {
  return null
}
