import type {Id} from '@/api/route'

export type SendToSheetProps = {
  shareId: Id
  shareType: string
  isOpened: boolean
  onClose: () => void
}

export function SendToSheet(_props: SendToSheetProps) {
  return null
}
