import type {PreSellOffer} from '@/api/records/offers'
import {data, newId} from '../data'
import type {KeptChat} from '../fixtures/chats'
import {carriers} from '../fixtures/delivery'
import {check, sumOf, textOf} from '../input'
import {isActive, isGone, visibleItems} from '../records/items'
import {addMessage, tell} from '../records/messages'
import {carriersIn, offerWith} from '../records/offers'
import {isHiddenFrom, withUsername} from '../records/people'
import {existing, Refusal} from '../refusals'
import {ok, on} from '../router'

on('getPresellDeliveryMethods', {GET: () => carriers})

on('presell', {
  POST: ({body, me, header}) => {
    const wanted = visibleItems(me).find(({id}) => String(id) === textOf(body.item_id))
    const item = existing(wanted, 'item')
    const recipient = existing(withUsername(textOf(body.recipient)), 'member')
    // One of the two owns the item, whoever names the price.
    if (recipient.id === me.id || ![recipient.id, me.id].includes(item.ownerId))
      throw new Refusal(422, {message: 'This member cannot get an offer for this item.'})
    if (isHiddenFrom(me, recipient.id)) throw new Refusal(422, {message: 'You can no longer write to this member.'})
    if (isGone(item) || !isActive(item, 'resell')) throw new Refusal(422, {message: 'This item is not for sale.'})
    const price = sumOf(body.price)
    check({name: !(price > 0) && 'Please enter a price.'})
    const chosen = item.ownerId === me.id ? carriersIn(body.data) : []
    if (chosen.length) item.carriers = chosen

    const sides = [me.id, recipient.id]
    const known = data.chats.find(
      one => one.sub_type === 'PRESELL' && one.itemId === item.id && sides.includes(one.from) && sides.includes(one.to),
    )
    const begun: KeptChat = {
      id: newId(),
      from: me.id,
      to: recipient.id,
      sub_type: 'PRESELL',
      itemId: item.id,
      messages: [],
    }
    const chat = known ?? begun
    if (!known) data.chats.push(chat)
    const offer: PreSellOffer = {
      id: newId(),
      item_id: item.id,
      price: price.toFixed(2),
      currency: textOf(body.currency),
      status: 'PENDING',
    }
    addMessage(me, chat, {item: offer}, header('X-Socket-Id'))
    return {...ok, chat_id: chat.id}
  },
})

on('changePresellStatus', {
  POST: ({params, body, me}) => {
    const {chat, message, offer} = offerWith(params.id)
    const item = data.items.find(({id}) => id === Number(offer.item_id))
    const own = existing(item?.ownerId === me.id && item, 'offer')
    const {status} = body
    const isAnswer = status === 'ACCEPTED' || status === 'DECLINED'
    if (!isAnswer || offer.status !== 'PENDING' || message.by === me.id || isGone(own))
      throw new Refusal(422, {message: 'This is no longer possible.'})
    const chosen = carriersIn(body.data)
    if (status === 'ACCEPTED' && !chosen.length && !own.carriers?.length)
      throw new Refusal(422, {message: 'Please choose a way of delivery.'})
    if (chosen.length) own.carriers = chosen
    offer.status = status
    tell(chat, message)
    return ok
  },
})
