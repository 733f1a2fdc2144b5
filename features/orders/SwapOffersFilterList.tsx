import type {StatusChip} from '@/api/records/orders'

export type SwapOffersFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

export function SwapOffersFilterList(_props: SwapOffersFilterListProps) {
  return null
}
