import type {PreSellOffer} from '@/api/records/offers'
import {data, newId} from '../data'
import type {KeptChat} from '../fixtures/chats'
import {carriers} from '../fixtures/delivery'
import {check, sumOf, textOf} from '../input'
import {visibleItems} from '../records/items'
import {withUsername} from '../records/people'
import {existing, Refusal} from '../refusals'
import {ok, on} from '../router'

on('getPresellDeliveryMethods', {GET: () => carriers})

on('presell', {
  POST: ({body, me}) => {
    const wanted = visibleItems(me).find(({id}) => String(id) === textOf(body.item_id))
    const item = existing(wanted, 'item')
    const recipient = existing(withUsername(textOf(body.recipient)), 'member')
    // One of the two owns the item, whoever names the price.
    if (recipient.id === me.id || ![recipient.id, me.id].includes(item.ownerId))
      throw new Refusal(422, {message: 'This member cannot get an offer for this item.'})
    const price = sumOf(body.price)
    check({price: !(price > 0) && 'Please enter a price.'})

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
    chat.messages.push({
      id: newId(),
      by: me.id,
      message: '',
      item: offer,
      isUnread: true,
      created_at: new Date().toISOString(),
    })
    return {...ok, chat_id: chat.id}
  },
})
