import type {StatusChip} from '@/api/records/orders'

export type SwapRequestsFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

export function SwapRequestsFilterList(_props: SwapRequestsFilterListProps) {
  return null
}
