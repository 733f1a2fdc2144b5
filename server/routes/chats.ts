import type {ChatThread, DiscussionMessage} from '@/api/records/chats'
import {inboxOf, mayRead, messageFor, saidIn, threadFor, unreadIn} from '../records/chats'
import {data, newId} from '../data'
import type {KeptDiscussion, KeptMessage} from '../fixtures/chats'
import type {Member} from '../fixtures/members'
import {readAbout} from '../records/notifications'
import {page} from '../page'
import {ownOrder, ownSwap} from '../records/orders'
import {check, isRefused, textOf} from '../input'
import {follows, isHiddenFrom, ownerOf, withUsername} from '../records/people'
import {existing, ownRecord, Refusal} from '../refusals'
import {ok, on} from '../router'
import {onChannel, publish} from '../sockets'

const sized = (query: URLSearchParams, size: number) =>
  new URLSearchParams({page: query.get('page') ?? '1', per_page: query.get('per_page') || String(size)})

const discussionsOf = (me: Member) => data.discussions.filter(({ownerId}) => ownerId === me.id)

const discussionMessage = (message: KeptMessage): DiscussionMessage => {
  const {username, avatar} = ownerOf(message.by)
  return {...saidIn(message), sender: {username, avatar, role: username === 'vesk' ? 'ADMIN' : 'CUSTOMER'}}
}

const discussionThread = ({id, ownerId, orderId, swapId, messages}: KeptDiscussion): ChatThread => {
  const {username, avatar} = ownerOf(ownerId)
  const last = messages.at(-1)
  return {
    id,
    part: 'from',
    from: {user: username, avatar},
    to: {user: 'vesk', name: 'VESK Support', avatar: '/pictures/brands/VESK.svg'},
    item_data: swapId ? {id: swapId, name: `Swap ${swapId}`} : {id: orderId!, name: `Order ${orderId}`},
    last_message: last ? {...saidIn(last), username: ownerOf(last.by).username} : null,
    unread_count: 0,
    created_at: messages[0]?.created_at,
  }
}

const listed = (me: Member, query: URLSearchParams) => {
  const type = query.get('type')
  if (type === 'discussions') return discussionsOf(me).map(discussionThread)
  // Chats of wishlists are read on the wishlist.
  if (type === 'wishlists') return []
  const isFriendly = query.get('only_following') === 'true'
  return inboxOf(me)
    .filter(({from, to}) => !isFriendly || follows(me.id, me.id === from ? to : from))
    .map(chat => threadFor(me, chat))
}

on('chats', {
  GET: ({query, me}) => {
    const threads = listed(me, query)
    const {items, info} = page(threads, sized(query, 10))
    // A chat that was spoken in meanwhile pushes another one onto the next page, where it comes again.
    const pushed = threads[threads.indexOf(items[0]!) - 1]
    return {
      items: pushed ? [pushed, ...items] : items,
      info: {...info, unread: inboxOf(me).reduce((sum, chat) => sum + unreadIn(me, chat), 0)},
      additional_blocks: [
        {id: 1, name: 'SEARCH_FRIEND'},
        {id: 2, name: 'CONNECT_CONTACTS'},
      ],
    }
  },
  POST: ({body, me}) => {
    const {id: to, username} = existing(withUsername(textOf(body.to)), 'member')
    if (isHiddenFrom(me, to)) throw new Refusal(422, {message: 'This member cannot be written to.'})
    if (to === me.id) throw new Refusal(422, {message: 'This is your own profile.'})
    if (username === 'hal') throw new Refusal(422, {popup: 'This member does not accept messages.'})
    const begun = inboxOf(me).find(({from, to: other}) => from === to || other === to)
    const chat = begun ?? {id: newId(), from: me.id, to, itemId: Number(body.item_id) || undefined, messages: []}
    if (!begun) data.chats.push(chat)
    return {...ok, chat_id: chat.id}
  },
})

const newMessage = (me: Member, message: string): KeptMessage => ({
  id: newId(),
  by: me.id,
  message,
  created_at: new Date().toISOString(),
})

on('discussions', {
  POST: ({body, me}) => {
    const {type, id} = (body.element ?? {}) as {type?: unknown; id?: unknown}
    const about = type === 'swop' ? {swapId: ownSwap(me, id).id} : {orderId: ownOrder(me, id).id}
    const reason = textOf(body.reason)
    check({
      reason: (!reason && 'Please tell us what happened.') || (isRefused(reason) && 'The report could not be saved.'),
    })
    const discussion = {...about, id: newId(), ownerId: me.id, reason, messages: [newMessage(me, reason)]}
    data.discussions.push(discussion)
    return {id: discussion.id}
  },
})

const chatOf = (me: Member, id: string) => {
  const chat = data.chats.find(one => String(one.id) === id && mayRead(me, one))
  return existing(chat, 'chat')
}

on('chat', {
  GET: ({params, me}) => {
    const chat = chatOf(me, params.id)
    for (const message of chat.messages) if (message.by !== me.id) message.isUnread = false
    return {chat: threadFor(me, chat), count_read_notifications: readAbout(me, 'SingleChatScreen', chat.id)}
  },
})

on('chatsMessages', {
  GET: ({params, query, me}) => {
    const chat = chatOf(me, params.id)
    return page(chat.messages.toReversed(), sized(query, 30), message => messageFor(chat, message))
  },
  POST: ({params, body, me, header}) => {
    const chat = chatOf(me, params.id)
    // Blanks are a part of what somebody writes, but no message by themselves.
    const text = typeof body.message === 'string' ? body.message : ''
    check({message: (!text.trim() && 'Please write something.') || (isRefused(text) && 'This message cannot be sent.')})
    const said = {...newMessage(me, text), isUnread: true}
    chat.messages.push(said)
    const message = messageFor(chat, said)
    publish(`chat.${chat.id}`, 'chat-new-message', {message}, header('X-Socket-Id'))
    return {...ok, message}
  },
})

const discussionOf = (me: Member, id: string) => ownRecord(me, data.discussions, id, 'discussion')

on('discussion', {
  GET: ({params, me}) => {
    const {id, reason} = discussionOf(me, params.id)
    return {id, reason, count_read_notifications: readAbout(me, 'SingleDiscussionScreen', id)}
  },
})

on('discussionMessages', {
  GET: ({params, query, me}) =>
    page(discussionOf(me, params.id).messages.toReversed(), sized(query, 30), discussionMessage),
})

onChannel('chat', (me, id) => data.chats.some(chat => chat.id === id && mayRead(me, chat)))
onChannel('discussion', (me, id) => discussionsOf(me).some(one => one.id === id))
