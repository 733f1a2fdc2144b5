import {data, newId} from '../data'
import type {KeptChat} from '../fixtures/chats'
import type {Item} from '../fixtures/items'
import type {Member} from '../fixtures/members'
import {lineOf, type KeptRequest} from '../fixtures/orders'
import {existing, Refusal} from '../refusals'
import {isActive, isGone} from './items'
import {addMessage, tell} from './messages'
import {isOpen, statusOf} from './orders'
import {sharedItem} from './sharedItem'
import {isComplete, proposalsIn} from './swapsIn'

const inPerson = 3
const fits = (isFitting: boolean) => {
  if (!isFitting) throw new Refusal(422, {message: 'This is no longer possible.'})
}

const agreedIn = (chat: KeptChat) => proposalsIn(chat).filter(one => one.status === 'ACCEPTED' && !one.swapId)

const tellLast = (chat: KeptChat) => {
  const last = chat.messages.at(-1)
  if (last) tell(chat, last)
}

/** Asks for somebody's item. Two members have one chat for it until their swap is complete. */
export const propose = (me: Member, item: Item, sender?: string) => {
  const {ownerId} = item
  const sides = [me.id, ownerId]
  if (ownerId === me.id) throw new Refusal(422, {message: 'This item is your own.'})
  const known = data.chats.find(
    one => one.sub_type === 'SWAP_REQUEST' && sides.includes(one.from) && sides.includes(one.to) && !isComplete(one),
  )
  if (isGone(item) || !(known || isActive(item, 'swap')))
    throw new Refusal(422, {message: 'This item cannot be swapped.'})
  const isAsked = data.swapRequests.some(
    one => one.askerId === me.id && one.line.id === item.id && one.status !== 'DECLINED',
  )
  if (isAsked) throw new Refusal(422, {message: 'You have already asked for this item.'})
  // Who has confirmed the swap asks for nothing more.
  fits(!known?.halves?.some(half => half.memberId !== me.id && half.isAccepted))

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

const placeOf = (request: KeptRequest) => {
  for (const chat of data.chats) {
    const message = chat.messages.find(({requestId}) => requestId === request.id)
    if (message) return {chat, message}
  }
  return undefined
}

/** Tells the chat of a request, if it has one, that it was answered or withdrawn. */
export const tellOfRequest = (request: KeptRequest) => {
  const place = placeOf(request)
  if (!place) return
  // Who had confirmed the swap did so for other items.
  for (const half of place.chat.halves ?? []) if (!half.swapId) half.isAccepted = false
  tell(place.chat, place.message)
}

/** Answers a wish, or changes the answer while its giver hasn't confirmed the swap. */
export const answerProposal = (me: Member, id: string, status: unknown) => {
  const request = existing(
    data.swapRequests.find(one => one.id === Number(id) && one.ownerId === me.id),
    'request',
  )
  const halves = placeOf(request)?.chat.halves ?? []
  const hasConfirmed = halves.some(({memberId, isAccepted}) => memberId !== me.id && isAccepted)
  fits((status === 'ACCEPTED' || status === 'DECLINED') && !request.swapId && (isOpen(request) || !hasConfirmed))
  request.status = status as 'ACCEPTED'
  tellOfRequest(request)
}

/** The chat whose whole swap a request stands for, if it is none for a single item. */
export const chatWithHalf = (id: string) => data.chats.find(({halves}) => halves?.some(half => half.id === Number(id)))

/** Confirms that the other member gets what was agreed. Once both have, the items change hands. */
export const confirmSwap = (me: Member, chat: KeptChat, id: string) => {
  const halves = chat.halves ?? []
  const half = existing(
    [chat.from, chat.to].includes(me.id) && halves.find(one => one.id === Number(id) && one.memberId !== me.id),
    'request',
  )
  const agreed = agreedIn(chat)
  const items = agreed.map(({line}) => data.items.find(item => item.id === line.id))
  const isReady = halves.every(({memberId}) => agreed.some(({askerId}) => askerId === memberId))
  fits(!half.isAccepted && isReady && items.every(item => item && !isGone(item)))
  half.isAccepted = true
  if (halves.every(one => one.isAccepted)) {
    for (const one of halves) {
      one.swapId = newId()
      const steps = [{status: 'TO_BE_COLLECTED' as const, created_at: new Date().toISOString()}]
      data.swaps.unshift({id: one.swapId, steps, carrierId: inPerson})
      for (const request of agreed) if (request.askerId === one.memberId) request.swapId = one.swapId
    }
    for (const item of items) if (item) item.swapped = 1
  }
  tellLast(chat)
}

/** Who receives something by a swap says that it has arrived. */
export const receive = (me: Member, id: string, status: unknown) => {
  const swap = existing(
    data.swaps.find(one => one.id === Number(id)),
    'swap',
  )
  existing(
    data.swapRequests.some(one => one.swapId === swap.id && one.askerId === me.id),
    'swap',
  )
  fits(status === 'DELIVERED' && statusOf(swap) === 'TO_BE_COLLECTED')
  swap.steps.push({status: 'DELIVERED', created_at: new Date().toISOString()})
  const chat = data.chats.find(({halves}) => halves?.some(({swapId}) => swapId === swap.id))
  if (chat) tellLast(chat)
}
