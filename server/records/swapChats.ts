import {data, newId} from '../data'
import type {KeptChat} from '../fixtures/chats'
import type {Item} from '../fixtures/items'
import type {Member} from '../fixtures/members'
import {lineOf, type KeptRequest, type KeptSwap} from '../fixtures/orders'
import {existing, Refusal} from '../refusals'
import {faultIn, faultOf, isOwed, isOwedBy, placeOf} from './faults'
import {isActive} from './items'
import {addMessage, tell, tellLast} from './messages'
import {isInPerson, isOpen, isPaid, reach, requestsOf, statusOf, swapsAt} from './orders'
import {giveTo} from './sales'
import {sharedItem} from './sharedItem'
import {endLabels, faultOfHalf, makeSwap, markSwapped} from './swaps'
import {agreedIn, isComplete, isConfirmed} from './swapsIn'

const inPerson = 3
const fits = (isFitting: boolean) => {
  if (!isFitting) throw new Refusal(422, {message: 'This is no longer possible.'})
}

/** Tells the chat of a request, if it has one, that it was answered or withdrawn. */
export const tellOfRequest = (request: KeptRequest) => {
  const place = placeOf(request)
  if (!place) return
  // Who had confirmed the swap did so for other items.
  for (const half of place.chat.halves ?? []) if (!half.swapId) half.isAccepted = false
  tell(place.chat, place.message)
}

const setAnswer = (request: KeptRequest, status: 'ACCEPTED' | 'DECLINED') => {
  endLabels([request])
  request.status = status
  tellOfRequest(request)
}

/** Asks for somebody's item. Two members have one chat for it until their swap is complete. */
export const propose = (me: Member, item: Item, sender?: string) => {
  const {ownerId} = item
  const sides = [me.id, ownerId]
  if (ownerId === me.id) throw new Refusal(422, {message: 'This item is your own.'})
  const known = data.chats.find(
    one => one.sub_type === 'SWAP_REQUEST' && sides.includes(one.from) && sides.includes(one.to) && !isComplete(one),
  )
  const fault = faultOf(ownerId, lineOf(item), me.id)
  if (fault || !(known || isActive(item, 'swap')))
    throw new Refusal(422, {message: fault || 'This item cannot be swapped.'})
  const isAsked = data.swapRequests.some(
    one => one.askerId === me.id && one.line.id === item.id && one.status !== 'DECLINED',
  )
  if (isAsked) throw new Refusal(422, {message: 'You have already asked for this item.'})
  // Who has confirmed the swap asks for nothing more.
  fits(!known?.halves?.some(half => half.memberId !== me.id && isConfirmed(known, half)))

  const half = (memberId: number) => ({id: newId(), memberId, isAccepted: false})
  const chat: KeptChat = known ?? {
    id: newId(),
    from: me.id,
    to: ownerId,
    sub_type: 'SWAP_REQUEST',
    halves: sides.map(half),
    messages: [],
  }
  if (!known) data.chats.push(chat)
  // It takes the place of what can't be had any more.
  for (const one of agreedIn(chat)) if (one.askerId === me.id && faultIn([one])) setAnswer(one, 'DECLINED')
  const request: KeptRequest = {
    id: newId(),
    ownerId,
    askerId: me.id,
    status: 'WAIT_FOR_ACCEPT',
    created_at: new Date().toISOString(),
    line: lineOf(item),
    swapId: null,
  }
  data.swapRequests.unshift(request)
  addMessage(me, chat, {message: 'Would you swap this?', item: sharedItem(item), requestId: request.id}, sender)
  return {swap: {id: request.id}, chat_id: chat.id}
}

const alreadyPosted = 'What you get in return is already on its way.'
export const checkNotOwed = (items: Pick<Item, 'id'>[]) => {
  if (items.some(item => isOwed(item))) throw new Refusal(422, {message: alreadyPosted})
}

/** A label that nobody has paid stands in nobody's way. */
const isSettled = ({swapId}: KeptRequest) =>
  data.swaps.some(swap => swap.id === swapId && (isPaid(swap) || isInPerson(swap)))

/** Answers a wish, or changes the answer while its giver hasn't confirmed the swap. */
export const answerProposal = (me: Member, id: string, status: unknown) => {
  const request = existing(
    data.swapRequests.find(one => one.id === Number(id) && one.ownerId === me.id),
    'request',
  )
  const chat = placeOf(request)?.chat
  const hasConfirmed = chat?.halves?.some(half => half.memberId !== me.id && isConfirmed(chat, half))
  fits((status === 'ACCEPTED' || status === 'DECLINED') && !isSettled(request) && (isOpen(request) || !hasConfirmed))
  const fault = status === 'ACCEPTED' ? faultIn([request]) : isOwedBy(request) && alreadyPosted
  if (fault) throw new Refusal(422, {message: fault})
  setAnswer(request, status as 'ACCEPTED')
}

/** The chat whose whole swap a request stands for, if it is none for a single item. */
export const chatWithHalf = (id: string) => data.chats.find(({halves}) => halves?.some(half => half.id === Number(id)))

/** Once both have confirmed, they hand over in person what no label takes. */
const conclude = (chat: KeptChat) => {
  const {halves = []} = chat
  if (!halves.every(half => isConfirmed(chat, half))) return
  for (const half of halves.filter(({swapId}) => !swapId)) {
    const promised = agreedIn(chat).filter(({askerId}) => askerId === half.memberId)
    const swap = makeSwap(promised, inPerson, 'TO_BE_COLLECTED')
    half.swapId = swap.id
    markSwapped(swap)
  }
}

/** Confirms that the other member gets what was agreed. */
export const confirmSwap = (me: Member, chat: KeptChat, id: string) => {
  const halves = chat.halves ?? []
  const half = existing(
    [chat.from, chat.to].includes(me.id) && halves.find(one => one.id === Number(id) && one.memberId !== me.id),
    'request',
  )
  const agreed = agreedIn(chat)
  const isReady = halves.every(({memberId, swapId}) => swapId || agreed.some(({askerId}) => askerId === memberId))
  fits(!isConfirmed(chat, half) && isReady)
  const message = faultOfHalf(agreed.filter(({ownerId}) => ownerId === me.id))
  if (message) throw new Refusal(422, {message})
  half.isAccepted = true
  conclude(chat)
  tellLast(chat)
}

/** A paid label takes its things off offer, and confirms their half of the chat. */
export const settleLabel = (swap: KeptSwap) => {
  markSwapped(swap)
  for (const request of requestsOf(swap)) {
    const chat = placeOf(request)?.chat
    const half = chat?.halves?.find(({memberId}) => memberId === request.askerId)
    if (!chat || !half || half.swapId) continue
    Object.assign(half, {isAccepted: true, swapId: swap.id})
    conclude(chat)
    tellLast(chat)
  }
}

/** Moves what was swapped. Once it has arrived, it lies in the wardrobe of who asked for it. */
export const move = (swap: KeptSwap, status: 'SENT' | 'DELIVERED') => {
  reach(swap, status)
  if (status === 'DELIVERED') for (const {askerId, line} of requestsOf(swap)) giveTo(askerId, line)
  const chat = data.chats.find(({halves}) => halves?.some(({swapId}) => swapId === swap.id))
  if (chat) tellLast(chat)
}

/** Who receives something by a swap says that it has arrived. */
export const receive = (me: Member, id: string, status: unknown) => {
  const swap = existing(
    swapsAt(me, 'askerId').find(one => one.id === Number(id)),
    'swap',
  )
  fits(status === 'DELIVERED' && (isInPerson(swap) || statusOf(swap) === 'SENT'))
  move(swap, 'DELIVERED')
}
