import type {StatusChip} from '@/api/records/orders'
import {SwapEntries} from './SwapEntries'

export type SwapRequestsFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

/** The own swaps, by what is asked of others. */
export const SwapRequestsFilterList = (props: SwapRequestsFilterListProps) => <SwapEntries type="REQUEST" {...props} />
