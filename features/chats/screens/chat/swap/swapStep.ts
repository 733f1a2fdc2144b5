import type {ChatThread} from '@/api/records/chats'
import {sidesOf} from '../sides'

export type SwapStep =
  /** Somebody has to choose something; with "wait" it is the other member's turn. */
  | 'choose'
  | 'wait'
  | 'waitForOther'
  | 'confirm'
  /** The other member has confirmed already. */
  | 'confirmToo'
  | 'receive'
  /** The other member has a label for it, but hasn't sent it yet. */
  | 'waitForParcel'
  | 'receiveParcel'
  /** The other member has received theirs already. */
  | 'receiveToo'
  | 'waitForReceipt'
  | 'complete'

/**
 * Where a swap stands for who looks at it. A request is that of the member who receives by it: when the other member's is
 * accepted, the viewer has accepted the swap.
 */
export const swapPanel = (chat: ChatThread) => {
  const {mine: me, other} = sidesOf(chat)
  const {swap_requests = [], swap_items = []} = chat
  const mine = swap_requests.find(({username}) => username === me.user)
  const theirs = swap_requests.find(({username}) => username === other.user)
  const iAccepted = theirs?.status === 'ACCEPTED'
  const theyAccepted = mine?.status === 'ACCEPTED'
  const asked = (by: string) => swap_items.filter(({username}) => username === by)
  const isReady = [me, other].every(({user}) => asked(user).some(({status}) => status === 'ACCEPTED'))

  const steps: SwapStep[] = []
  if (!iAccepted) {
    const isTheirTurn = chat.part === 'from' && !asked(other.user).length && !!asked(me.user).length
    steps.push(isTheirTurn ? 'wait' : 'choose')
    if (isReady) steps.push(theyAccepted ? 'confirmToo' : 'confirm')
  } else if (!theyAccepted) steps.push('waitForOther')
  else {
    const status = mine?.swap?.status
    const theyHave = theirs.swap?.status === 'DELIVERED'
    if (status === 'DELIVERED') steps.push(theyHave ? 'complete' : 'waitForReceipt')
    else if (status !== 'TO_BE_COLLECTED' && status !== 'SENT') steps.push('waitForParcel')
    else if (theyHave) steps.push('receiveToo')
    else steps.push(status === 'SENT' ? 'receiveParcel' : 'receive')
  }
  return {steps, mine, theirs, iAccepted}
}
