import type {Id} from '@/api/route'
import {api} from '@/api/table'
import {useServer} from '@/api/useServer'
import {BottomSheet} from '@/ui/overlay/BottomSheet'
import {SendTo} from './share/SendTo'

export type SendToSheetProps = {
  shareId: Id
  shareType: string
  isOpened: boolean
  onClose: () => void
}

/** Sends a thing to a member. */
export function SendToSheet({shareId, shareType, isOpened, onClose}: SendToSheetProps) {
  const {send} = useServer({outlives: true})
  const share = (to: string, message: string) =>
    send('POST', api.share(shareId), {body: {type: shareType, to, message: message || null}, success: true})
  return (
    <BottomSheet label="Send to" height={470} isOpen={isOpened} onClose={onClose}>
      <SendTo onSend={share} onSent={onClose} />
    </BottomSheet>
  )
}
