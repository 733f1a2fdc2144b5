import type {Id} from '@/api/route'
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
  const {api, send, isBusy} = useServer()
  const share = async (to: string, message: string) => {
    const body = {type: shareType, to, message: message || null}
    const answer = await send('POST', api.share(shareId), {body, success: 'Changes have been saved successfully'})
    if (answer.ok) onClose()
  }
  return (
    <BottomSheet label="Send to" height={470} isOpen={isOpened} onClose={onClose}>
      <SendTo isBusy={isBusy} onSend={(to, message) => void share(to, message)} />
    </BottomSheet>
  )
}
