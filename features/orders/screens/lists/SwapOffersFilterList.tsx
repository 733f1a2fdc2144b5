import type {StatusChip} from '@/api/records/orders'
import {SwapEntries} from './SwapEntries'

export type SwapOffersFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

/** The own swaps, by what others ask for. */
export const SwapOffersFilterList = (props: SwapOffersFilterListProps) => <SwapEntries type="OFFER" {...props} />
