import type {StatusChip} from '@/api/records/orders'

export type ResellOrdersFilterListProps = {
  /** Stands inside a hub. */
  isResellOrSwap?: boolean
  initialStatus?: StatusChip
}

export function ResellOrdersFilterList(_props: ResellOrdersFilterListProps) {
  return null
}
