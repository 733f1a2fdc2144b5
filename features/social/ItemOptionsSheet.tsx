export type ItemOptionsSheetProps = {
  isOpen: boolean
  onClose: () => void
  brandName?: string
  onShare?: () => void
  onLink?: () => void
  onReport?: () => void
  onDislikeBrand?: () => void
  onDislikeItem?: () => void
}

export function ItemOptionsSheet(_props: ItemOptionsSheetProps) {
  return null
}
